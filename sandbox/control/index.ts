/*
 * Offers the routes by which tests and people steer a running sandbox: they start worlds, move
 * time, cause faults, change how rides and buses behave, and read what was sent and logged. Most
 * of them write straight to the current world, so a newly started world is without those changes.
 * Starting a world, the faults and the log lie outside it and are handed in by the caller.
 */
import { z } from 'zod'

import { NotFoundError } from '@quillon/error-types/NotFoundError'

import { openAnswer, type Answer } from '../core/answer'
import { faultFields, type Faults } from '../core/faults'
import type { LogEntry } from '../core/platform'
import { changeRules, dispatchFields } from '../rides/dispatchRules'
import { mapStyle } from '../town/mapStyle'
import { isWorldName, worlds, type WorldName } from '../worlds'
import { buildSignInLink } from './signInLink'

/**
 * Both are optional, so a world can also be started by its name alone.
 */
const startFields = {
  seed: z.string().optional(),
  /** The time at which the world begins, instead of the machine's. */
  startTs: z.number().optional(),
}
export type WorldStart = z.infer<z.ZodObject<typeof startFields>>

type Controls = {
  start: (name: WorldName, start?: WorldStart) => void
  faults: Faults
  /**
   * The routes hold on to this very array, so whoever empties the log must do it in place; a new
   * array would never be seen here.
   */
  log: LogEntry[]
  /**
   * `/auth` is put straight after it, so it should not end in a slash.
   */
  linkBase: string
}

/** How tests and people steer the sandbox. */
export const controlAnswers = ({ start, faults, log, linkBase }: Controls): Answer[] => [
  openAnswer('GET /sandbox/worlds', {
    reply: () => Object.entries(worlds).map(([name, { about }]) => ({ name, about })),
  }),
  openAnswer('POST /sandbox/worlds/:name', {
    body: startFields,
    reply({ params: { name }, body }) {
      // The check also narrows the name to the type that `start` takes, and it comes first so that
      // a wrong name leaves the current world running.
      if (!isWorldName(name)) throw new NotFoundError('other', {}, `There is no world "${name}"`)
      start(name, body)
    },
  }),

  openAnswer('GET /sandbox/messages', { reply: ({ world }) => world.messages }),

  openAnswer('GET /sandbox/clock', { reply: ({ world }) => ({ now: world.clock.now() }) }),
  openAnswer('POST /sandbox/clock', {
    body: { advanceSeconds: z.number().min(0) },
    // Time only moves forward here, as negative seconds are refused. Calls add up: 60 and then 30
    // put the clock 90 seconds ahead of where it would be.
    reply({ world, body }) {
      world.clock.advance(body.advanceSeconds)
      return { now: world.clock.now() }
    },
  }),

  openAnswer('POST /sandbox/faults', { body: faultFields, reply: ({ body }) => faults.add(body) }),
  openAnswer('DELETE /sandbox/faults', { reply: () => faults.clear() }),

  openAnswer('POST /sandbox/dispatch', {
    body: { ...z.object(dispatchFields).partial().shape, service: z.string().optional() },
    reply({ world, body: { service: name, ...rules } }) {
      for (const agency of world.agencies) {
        // Without a service in the body the name is undefined, which `where` ignores, so the rules
        // then go to every service of every agency.
        for (const service of agency.services.where({ name }))
          changeRules(agency, service.id, rules)
      }
    },
  }),

  openAnswer('POST /sandbox/card-processor', {
    body: { lateSeconds: z.int().min(0) },
    // Replaces the former delay rather than adding to it; 0 takes it away.
    reply({ world, body }) {
      world.processorLateSeconds = body.lateSeconds
    },
  }),

  openAnswer('POST /sandbox/buses', {
    body: { delay: z.int().optional(), isCancelled: z.boolean().optional() },
    reply({ world, body }) {
      // The whole body replaces the last one: a delay sent first is gone once only `isCancelled`
      // is sent, and an empty body puts the buses back to normal.
      for (const agency of world.agencies) agency.busRun = body
    },
  }),

  openAnswer('GET /sandbox/log', { reply: () => log }),

  openAnswer('GET /sandbox/sign-in-link', {
    query: { organizationId: z.uuid().optional() },
    // Without an organisation the link is for the world's first agency. If that has no riders, the
    // answer is a 404.
    reply: ({ world, origin, query }) => ({
      url: buildSignInLink(world, origin, linkBase, query.organizationId),
    }),
  }),

  openAnswer('GET /sandbox/style.json', { reply: () => mapStyle }),

  openAnswer('GET /sandbox/files/:id', {
    reply({ world, params }) {
      // Uploads belong to their world, so their addresses end in a 404 once another is started.
      const file = world.files.get(params.id)
      if (!file) throw new NotFoundError('photo')
      return new Response(file, { headers: { 'Content-Type': file.type } })
    },
  }),
]
