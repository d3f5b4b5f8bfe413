/*
 * Names the path, events and rooms that both ends of the live-update socket have to agree on.
 * Server events, client events, authentication steps and room traffic are separate sets, so a
 * handler can be typed by the side it runs on. The strings themselves are what is matched, so
 * renaming one breaks a peer that still uses the old string.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The socket that the operators' consoles keep open with the platform for live updates. */
export const ADMIN_SOCKET_PATH = '/v1/socket/admin'

export const SocketServerEvents = defineEnum(['connection', 'disconnecting', 'disconnect'])
export type SocketServerEvents = EnumValue<typeof SocketServerEvents>

/**
 * The map names the five values that contain an underscore; single words such as 'ping' need no
 * entry.
 */
export const SocketClientEvents = defineEnum(
  [
    'connect',
    'connect_error',
    'connect_timeout',
    'error',
    'disconnect',
    'reconnect',
    'reconnect_attempt',
    'reconnecting',
    'reconnect_error',
    'reconnect_failed',
    'ping',
    'pong',
  ],
  {
    ConnectError: 'connect_error',
    ConnectTimeout: 'connect_timeout',
    ReconnectAttempt: 'reconnect_attempt',
    ReconnectError: 'reconnect_error',
    ReconnectFailed: 'reconnect_failed',
  },
)
export type SocketClientEvents = EnumValue<typeof SocketClientEvents>

export const AuthEvents = defineEnum([
  'authenticationRequest',
  'authenticationSuccess',
  'authenticationExpired',
])
export type AuthEvents = EnumValue<typeof AuthEvents>

export const RoomEventsName = defineEnum(['join', 'leave'])
export type RoomEventsName = EnumValue<typeof RoomEventsName>

export const AdminSocketRoomName = defineEnum([
  'vehicleLocations',
  'driverBehaviours',
  'dutyConversationAnalysis',
])
export type AdminSocketRoomName = EnumValue<typeof AdminSocketRoomName>
