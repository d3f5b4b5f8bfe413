import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'

type ReceivedRequest = {
  method: string
  /** Path and query as they were sent. */
  url: string
  headers: Record<string, string | string[] | undefined>
  body: string
}

type Answer = { status?: number; body?: unknown }

/**
 * A real HTTP server for the tests of one file. It keeps what it received and answers as `answer`
 * says; a request answered with nothing is left waiting.
 */
export function setUpTestServer() {
  const testServer = {
    host: '',
    requests: [] as ReceivedRequest[],
    answer: (_request: ReceivedRequest): Answer | undefined => ({}),
  }
  const answerEmpty = testServer.answer

  const server = createServer(async (incoming, outgoing) => {
    const body = Buffer.concat(await incoming.toArray()).toString()
    const { method = '', url = '', headers } = incoming
    const request = { method, url, headers, body }
    testServer.requests.push(request)
    const answer = testServer.answer(request)
    if (!answer) return
    outgoing.writeHead(answer.status ?? 200, { 'Content-Type': 'application/json' })
    outgoing.end(typeof answer.body === 'string' ? answer.body : JSON.stringify(answer.body ?? {}))
  })

  beforeAll(async () => {
    await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening))
    testServer.host = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
  })
  beforeEach(() => {
    testServer.requests = []
    testServer.answer = answerEmpty
  })
  afterAll(() => {
    server.closeAllConnections()
    server.close()
  })
  return testServer
}
