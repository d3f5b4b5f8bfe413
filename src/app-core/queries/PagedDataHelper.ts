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

  /** Every row, for as long as someone is signed in. */
  async getDataWithPagination<Row>(path: string, params: object = {}): Promise<Row[]> {
    const limit = PagedDataHelper.PAGE_LIMIT
    const rows: Row[] = []
    let isLastPage = false
    for (let skip = 0; connection.userOrgToken && !isLastPage; skip += limit) {
      const { data } = await PagedDataHelper.getData<ListResponse<Row>>(
        path,
        connection.userOrgToken,
        { ...params, limit, skip },
      )
      rows.push(...data)
      isLastPage = data.length !== limit
    }
    return rows
  },
}
