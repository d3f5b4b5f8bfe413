import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'
import type { ListQuery } from '@quillon/http-client-utils/listing'
import { pathTo } from '@quillon/http-client-utils/pathTo'

import type {
  TurnRuleBody,
  TurnRuleResponse,
  WayFilterBody,
  WayFilterResponse,
  WayOverrideBody,
  WayOverrideResponse,
} from './records'
import { Resources } from './vocabulary'

/** What changes the roads of one geography. */
class RuleResource<Row, Body, Query extends ListQuery = ListQuery> extends GenericResource {
  readonly get = this.buildGet<Row>()
  readonly post = this.buildPost<Row, Body>()
  readonly patch = this.buildPatch<Row, Partial<Body>>()
  readonly delete = this.buildDel()
  readonly list = this.buildList<Row, Query>()

  constructor(
    rules: Resources,
    readonly geographyId: string,
    agent: HttpAgent,
  ) {
    super(pathTo(Resources.Geographies, geographyId, rules), agent)
  }
}

/** Valid or invalid ones alone; all of them when absent. */
type ValidityQuery = ListQuery & { isValid?: boolean }

export class WayFilterResource extends RuleResource<WayFilterResponse, WayFilterBody> {
  constructor(geographyId: string, agent: HttpAgent) {
    super(Resources.WayFilters, geographyId, agent)
  }
}

export class WayOverrideResource extends RuleResource<
  WayOverrideResponse,
  WayOverrideBody,
  ValidityQuery
> {
  constructor(geographyId: string, agent: HttpAgent) {
    super(Resources.WayOverrides, geographyId, agent)
  }
}

export class TurnRuleResource extends RuleResource<TurnRuleResponse, TurnRuleBody, ValidityQuery> {
  constructor(geographyId: string, agent: HttpAgent) {
    super(Resources.TurnRules, geographyId, agent)
  }
}
