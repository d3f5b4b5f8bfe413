import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'

/** The body that the server answers at `path`. */
export async function read<Body>(agent: HttpAgent, path: string, params?: object): Promise<Body> {
  const { data } = await agent.get<Body>(path, { params })
  return data
}
