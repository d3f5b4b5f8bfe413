import { defineRoute } from './RouteDefinition'

export const DeveloperMenuRoute = defineRoute('DeveloperMenu', '/dev')
export const HostSelectRoute = defineRoute('HostSelect', '/dev/host-select')
export const ReviewerLoginRoute = defineRoute('ReviewerLogin', '/dev/reviewer-login')
