import type { HttpAgent } from '../HttpAgent'
import type { ContractClientArgs, ContractRequest } from './buildContractClient'

const WITH_BODY = ['POST', 'PUT', 'PATCH']
const WITHOUT_BODY = ['GET', 'DELETE']

export const TypedRestClientBuilder = {
  /**
   * Sends a contract client's requests through the platform's agent, so that it gets the same host,
   * token, language, time-out and failures as every other client.
   */
  buildClientArgs(agent: HttpAgent): ContractClientArgs {
    return {
      baseUrl: '',
      throwOnUnknownStatus: true,
      async api({ path, method, body }: ContractRequest) {
        if (![...WITH_BODY, ...WITHOUT_BODY].includes(method)) {
          throw new Error(`Unsupported method: ${method}`)
        }
        const record = typeof body === 'string' ? JSON.parse(body) : body
        const answer = await agent.request({
          url: path,
          method,
          data: WITH_BODY.includes(method) ? record : undefined,
        })
        const headers = Object.entries(answer.headers).map(([name, value]) => [name, String(value)])
        return {
          status: answer.status,
          body: answer.data,
          headers: new Headers(Object.fromEntries(headers)),
        }
      },
    }
  },
}
