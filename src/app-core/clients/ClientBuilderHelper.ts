import type { InternalAxiosRequestConfig } from 'axios'

import { HttpAgentBuilder, type HttpAgentOptions } from '@quillon/http-client-utils/HttpAgent'

import { installedApp } from '@/device/installed-app'
import { OsType } from '@/device/platform-kind/types'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { connection } from './connection'
import { reportFailure } from './failures'
import { HostStore } from './HostStore'
import { readAnswer } from './readAnswer'
import { busySeconds, readSeconds } from './timeouts'
import { compareClock, noteSending } from '../time/platformClock'

export type ClientConfiguration = Partial<HttpAgentOptions> & {
  /**
   * False for calls whose refusal says nothing about the present login: a rejected sign-in code, or
   * a try of another login's token.
   */
  isWatched?: boolean
}

/** For calls that name no limit of their own. */
function limitTime(request: InternalAxiosRequestConfig) {
  request.timeout = (request.method === 'get' ? readSeconds : busySeconds) * 1000
  return request
}

/** What all clients of the app have in common: current host, login and language, and the watch. */
export const ClientBuilderHelper = {
  /** From this version on the system's own encoding of addresses damages plain brackets. */
  BROKEN_IOS_MAJOR_VERSION: 17,

  isBrokenIosVersion: () =>
    installedApp.osName === OsType.iOS &&
    parseInt(installedApp.osVersion, 10) >= ClientBuilderHelper.BROKEN_IOS_MAJOR_VERSION,

  getClientConfiguration: () => ({
    host: connection.regionalHost ?? HostStore.getHost(),
    token: connection.userOrgToken ?? undefined,
    locale: LanguageHelper.getCurrentLanguageCodeFull(),
  }),

  /** With `encodeParams` the names of list parameters ("stopIds[]") are percent-encoded as well. */
  buildAgent({ isWatched = true, ...options }: ClientConfiguration = {}, encodeParams = false) {
    const merged = { ...ClientBuilderHelper.getClientConfiguration(), ...options }
    const agent = HttpAgentBuilder.build(merged)
    agent.defaults.transformResponse = readAnswer
    agent.interceptors.request.use(noteSending)
    agent.interceptors.response.use(compareClock)
    if (!merged.timeoutSeconds) agent.interceptors.request.use(limitTime)
    if (isWatched) {
      agent.interceptors.response.use(undefined, (error) => {
        reportFailure(error, merged.token)
        throw error
      })
    }
    if (encodeParams || ClientBuilderHelper.isBrokenIosVersion()) {
      agent.defaults.paramsSerializer = { encode: encodeURIComponent }
    }
    return agent
  },
}
