import { Constants } from '@/app-core/configuration/Constants'

/** The maker's own pages, for when no organisation or edition names its own. */
export const TAVRO_TERMS_OF_USE = Constants.TAVRO_TERMS_OF_USE ?? ''
export const TAVRO_PRIVACY_POLICY = Constants.TAVRO_PRIVACY_POLICY ?? Constants.PRIVACY_POLICY ?? ''
