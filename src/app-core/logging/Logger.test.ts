import { AxiosError, AxiosHeaders } from 'axios'

import { Logger } from './Logger'
import { recordingReporter } from './SentryHelper'

const lastEvent = () => recordingReporter.events.at(-1)

test('an entry without an error is a message, one with an error that error', () => {
  Logger.warn('Untrusted API host', { extra: { host: 'x' }, tags: { logTitle: 'mine' } })
  expect(lastEvent()).toMatchObject({
    message: 'Untrusted API host',
    context: { level: 'warning', extra: { host: 'x' }, tags: { logTitle: 'Untrusted API host' } },
  })

  const error = new Error('broken')
  Logger.error('Failed to read', { error })
  expect(lastEvent()).toMatchObject({ error, context: { tags: { logTitle: 'Failed to read' } } })
})

test('a failed call is told without headers, bodies, token or code', () => {
  const config = {
    method: 'post',
    url: '/auth/rider/phone/verify?code=123456',
    headers: new AxiosHeaders({ Authorization: 'Bearer secret-token' }),
    data: '{"code":"123456"}',
  }
  const response = { status: 401, statusText: '', headers: {}, config, data: { code: '123456' } }
  const error = new AxiosError('Refused', 'ERR', config, { path: 'x' }, response)
  error.name = 'UnauthorizedError'

  Logger.error('Failed to verify code', { error })

  const reported = lastEvent()?.error as Error
  expect({ ...reported, message: reported.message }).toEqual({
    name: 'UnauthorizedError',
    message: 'Refused',
    status: 401,
    method: 'POST',
    path: '/auth/rider/phone/verify',
  })
  expect(reported.stack).not.toMatch(/secret-token|123456/)
})
