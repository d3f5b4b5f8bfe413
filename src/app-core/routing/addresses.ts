import { Constants } from '@/app-core/configuration/Constants'

/** The router hands addresses like "https:…", "tel:…" and "//host" to the system; these stay here. */
export const isPathInApp = (path: string) => /^\/(?![/\\])/.test(path)

/** Whether the app may show an address as a web page. A test host has no certificate. */
export function isWebPage(address: string) {
  try {
    const { protocol, host } = new URL(address)
    return (
      protocol === 'https:' || (protocol === 'http:' && host === new URL(Constants.API_HOST).host)
    )
  } catch {
    return false
  }
}

/** Whether an address is a file that the print service wrote, so that no other one can be shared. */
export const isReportFile = (address: string) =>
  /^file:\/\/.*\/Print\/[^/%]+\.pdf$/.test(address) && !address.includes('..')
