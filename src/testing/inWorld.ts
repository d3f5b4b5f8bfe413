import type { Screen } from '../../e2e/screens/screens'
import { startTs } from '../../e2e/startTime'
import { Table } from '../../sandbox/core/Table'
import { buildWorld, type WorldName } from '../../sandbox/worlds'

const ids = /[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}/g

type Row = { id: string; status?: string; brand?: string }
const built = new Map<WorldName, Table<Row>[]>()

/** What the first organisation of a world keeps, in the same order in every world. */
function tablesOf(world: WorldName) {
  const [agency] = buildWorld(world, { startTs }).agencies
  const tables = Object.values(agency!).filter((value) => value instanceof Table)
  built.set(world, tables)
  return tables
}

/** The same screen in another world, with records of its own; none if it lacks such a record. */
export function inWorld(world: WorldName, listed: Screen): Screen | undefined {
  const here = built.get(listed.world) ?? tablesOf(listed.world)
  const there = built.get(world) ?? tablesOf(world)
  let isThere = true
  const path = listed.path.replaceAll(ids, (id) => {
    const kind = here.findIndex((table) => table.find(id))
    const { status, brand } = here[kind]!.find(id)!
    const rows = there[kind]!
    const row = rows.find(id) ?? rows.where({ status, brand }).at(-1) ?? rows.all.at(-1)
    isThere &&= row !== undefined
    return row?.id ?? ''
  })
  return isThere ? { ...listed, world, path } : undefined
}
