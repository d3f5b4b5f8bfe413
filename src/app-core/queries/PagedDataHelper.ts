import type { ListResponse } from '@quillon/http-client-utils/listing'

import { ClientBuilderHelper } from '../clients/ClientBuilderHelper'
import { connection } from '../clients/connection'

/** Reads whole lists of the platform for the stores. */
export const PagedDataHelper = {
  PAGE_LIMIT: 50,

  async getData<Answer>(path: string, token: string, params: object): Promise<Answer> {
    const { data } = await ClientBuilderHelper.buildAgent({ token }).get<Answer>(path, { params })
    return data
  },

  /** Every row, for as long as the session lasts. */
  async getDataWithPagination<Row>(path: string, params: object = {}): Promise<Row[]> {
    const limit = PagedDataHelper.PAGE_LIMIT
    const { userOrgToken } = connection
    if (!userOrgToken) return []

    const rows: Row[] = []
    let page: ListResponse<Row>
    do {
      const query = { ...params, limit, skip: rows.length }
      page = await PagedDataHelper.getData<ListResponse<Row>>(path, userOrgToken, query)
      rows.push(...page.data)
    } while (page.data.length === limit && connection.userOrgToken === userOrgToken)
    return rows
  },
}
