import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { ContextPropagator } from './ContextPropagator'

/* What a server keeps beside the tracing context while it works on a request. */

export const AuthContextUserType = defineEnum(['admin', 'driver', 'rider', 'superAdmin'])
export type AuthContextUserType = EnumValue<typeof AuthContextUserType>

export const AuthContextPropagator = new ContextPropagator()

export const RbacContextPropagator = new ContextPropagator()

class RequestDataPropagator extends ContextPropagator<Record<string, unknown>> {
  addData(record: Record<string, unknown>): void {
    Object.assign(this.getContext() ?? {}, record)
  }
}

export const RequestDataContextPropagator = new RequestDataPropagator()
