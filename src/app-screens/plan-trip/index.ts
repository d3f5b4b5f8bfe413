export { withParamsGuard, withTripOptionGuard } from './start/planTripGuards'
export { PlanTripStartScreen } from './start/PlanTripStartScreen'
