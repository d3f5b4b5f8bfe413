export { ExternalLink, LinkVariant } from './ExternalLink'
export { LoginTerms } from './LoginTerms'
