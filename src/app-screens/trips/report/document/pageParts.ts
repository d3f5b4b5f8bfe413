import { Time } from '@quillon/time/Time'

import {
  formatDateAccordingToOrg,
  formatTimeAccordingToOrg,
} from '@/app-core/time/organizationTime'
import { UserNameFormatter } from '@/design-system/text/UserNameFormatter'
import { st } from '@/locales'

import { div, element, escapeHtml, span } from './markup'

const texts = st.screens.myTrips.tripReport

export const formatDay = (ts: number | null) =>
  ts ? formatDateAccordingToOrg(ts, { showDayOfWeek: false }) : ''

export const formatClock = (ts: number | null) =>
  ts ? formatTimeAccordingToOrg({ value: ts }) : ''

export type ReportRider = { firstName: string; lastName: string; id?: string }

type ClientLineInput = { rider: ReportRider; from: number; to: number }

/** The texts around the values come from the catalogue, which may set them in any order. */
export function buildClientLine({ rider, from, to }: ClientLineInput): string {
  const value = (text: string) => element('b', escapeHtml(text))
  const parts = [
    texts.clientName({ name: value(UserNameFormatter.formatUserName(rider)) }),
    rider.id ? texts.clientId({ id: value(rider.id) }) : undefined,
    texts.clientPeriod({ from: value(formatDay(from)), to: value(formatDay(to)) }),
  ]
  return parts.flatMap((part) => (part ? element('span', part) : [])).join('')
}

export function buildPageFooter(organizationName: string, current: number, total: number): string {
  const printDate = texts.printDate({ date: formatDateAccordingToOrg(Time.getNowTs()) })
  const parts = [printDate, organizationName, texts.page({ current, total })]
  return element('div', parts.map(span).join(''), 'footer')
}

export type PageInput = {
  organizationName: string
  clientLine: string
  pageNumber: number
  totalPages: number
}

type Titled = PageInput & { title: string; content: string }

/** One sheet of paper: what all have in common around the page's own content. */
export function buildPage(page: Titled): string {
  const isFirst = page.pageNumber === 1
  const header = element(
    'div',
    div('org-name', page.organizationName) + div(isFirst ? 'title' : 'section-title', page.title),
    'header',
  )
  const clientLine = element('div', page.clientLine, 'client-line')
  const footer = buildPageFooter(page.organizationName, page.pageNumber, page.totalPages)
  return element(
    'section',
    element('div', header + clientLine + page.content) + footer,
    isFirst ? 'page' : 'page page-break',
  )
}
