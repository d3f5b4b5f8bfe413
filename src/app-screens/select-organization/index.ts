export { SelectOrganizationScreen } from './SelectOrganizationScreen'
