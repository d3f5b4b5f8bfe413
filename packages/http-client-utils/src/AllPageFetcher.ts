import type { HttpAgent } from './HttpAgent'
import type { ListResponse } from './listing'
import { OrderDirection } from './OrderDirection'

/** More rows than this are refused by the platform's ordinary lists, which give 10 unless asked. */
const largestPage = 50

/** Walks through a list page by page. */
export class AllPageFetcher {
  constructor(private readonly agent: HttpAgent) {}

  async fetch<Row>(path: string, params: object = {}): Promise<Row[]> {
    const rows: Row[] = []
    while (true) {
      const { data: page } = await this.agent.get<ListResponse<Row>>(path, {
        params: {
          limit: largestPage,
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
