import { NotFoundError } from '@quillon/error-types/NotFoundError'
import type { NotFoundResource } from '@quillon/error-types/NotFoundResource'

import type { Clock } from './Clock'

/** Records of one kind, by id, in the order in which they were added. */
export class Table<Row extends { id: string }> {
  readonly #rows = new Map<string, Row>()

  constructor(
    private readonly resource: NotFoundResource,
    private readonly clock: Clock,
  ) {}

  get all(): Row[] {
    return [...this.#rows.values()]
  }

  /** The rows with these values; a value that is absent doesn't count. */
  where(values: Partial<Row>): Row[] {
    const wanted = Object.entries(values).filter(([, value]) => value !== undefined)
    return this.all.filter((row) => wanted.every(([key, value]) => row[key as keyof Row] === value))
  }

  find(id: string | null | undefined) {
    return this.#rows.get(id ?? '')
  }

  /** The row, or the platform's "not found" (404), also for a row that lacks these values. */
  get(id: string, values: Partial<Row> = {}): Row {
    const row = this.where({ ...values, id } as Partial<Row>)[0]
    if (!row) throw new NotFoundError(this.resource, { metadata: { id } })
    return row
  }

  add<New extends Row>(row: New): New {
    this.#rows.set(row.id, row)
    return row
  }

  /** Writes the fields that are given. */
  change(row: Row, fields: Partial<Row>): Row {
    const given = Object.entries(fields).filter(([, value]) => value !== undefined)
    Object.assign(row, Object.fromEntries(given))
    if ('updatedAt' in row) Object.assign(row, { updatedAt: this.clock.now() })
    return row
  }

  remove({ id }: Row) {
    this.#rows.delete(id)
  }
}
