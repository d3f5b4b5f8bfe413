import type { Query } from '@tanstack/react-query'
import { reaction } from 'mobx'
import { useEffect } from 'react'

import { ApiStore } from '@/app-core/connectivity/ApiStore'
import { queryClient } from '@/app-core/queries/queryClient'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/** Brings the stores and the open screens what an outage, or a single lost answer, has kept from them. */
export function useReloadAfterOutage() {
  useEffect(() => {
    const stops = [
      reaction(
        () => ApiStore.connected,
        (isConnected) => {
          if (isConnected) reload()
        },
      ),
      reaction(
        () => ApiStore.lostAnswers,
        () => reloadQueries(isFirstFailure),
      ),
    ]
    return () => stops.forEach((stop) => stop())
  }, [])
}

function reload() {
  if (AuthenticatorHelper.isAuthenticated()) void AuthenticatorHelper.refreshSessionStores()
  reloadQueries()
}

/** The query cache asks again after a lost network, but doesn't know of a platform that was down. */
const reloadQueries = (isWanted: (query: Query) => boolean = () => true) =>
  void queryClient.refetchQueries({
    type: 'active',
    predicate: (query) => query.state.status === 'error' && isWanted(query),
  })

const reloadedAt = new WeakMap<Query, number>()

/** What is broken for good isn't asked for without an end: the second time, its screen says that it failed. */
function isFirstFailure(query: Query) {
  if (query.state.dataUpdatedAt < (reloadedAt.get(query) ?? 0)) return false
  reloadedAt.set(query, Date.now())
  return true
}
