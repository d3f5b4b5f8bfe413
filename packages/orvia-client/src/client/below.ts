/*
 * Helps resources whose path has a parent's id in the middle: pathBelow builds the path and
 * listBelow reads a list from it.
 */
import type { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { ListQuery, ListResponse } from '@quillon/http-client-utils/listing'
import { pathTo } from '@quillon/http-client-utils/pathTo'

/** The path of something that a parent holds: the parent's id takes the place of ":id". */
export function pathBelow(template: string, parentId: string, ...segments: string[]): string {
  // 'cases/:id/tags' splits into 'cases' and 'tags', and the parent's id goes between them.
  const [parents = '', children = ''] = template.split('/:id/')
  return pathTo(parents, parentId, children, ...segments)
}

export async function listBelow<Row>(
  { agent, allPageFetcher }: GenericResource,
  path: string,
  params: ListQuery,
  fetchAll: boolean,
): Promise<ListResponse<Row>> {
  if (fetchAll) {
    const data = await allPageFetcher.fetch<Row>(path, params)
    // Everything is in one page here, so seven rows give skip 0, total 7 and limit 7.
    return { data, skip: 0, total: data.length, limit: data.length }
  }
  const { data: page } = await agent.get<ListResponse<Row>>(path, { params })
  return page
}
