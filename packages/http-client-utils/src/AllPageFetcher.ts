import type { HttpAgent } from './HttpAgent'
import type { ListResponse } from './listing'
import { OrderDirection } from './OrderDirection'

/** Walks through a list page by page. */
export class AllPageFetcher {
  constructor(private readonly agent: HttpAgent) {}

  async fetch<Row>(path: string, params: object = {}): Promise<Row[]> {
    const rows: Row[] = []
    while (true) {
      const { data: page } = await this.agent.get<ListResponse<Row>>(path, {
        params: {
          orderBy: 'createdAt',
          orderDirection: OrderDirection.Ascending,
          ...params,
          skip: rows.length,
        },
      })
      rows.push(...page.data)
      if (page.data.length === 0 || rows.length >= page.total) return rows
    }
  }
}
