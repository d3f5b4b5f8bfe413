import type { Currency } from '@quillon/currency/Currency'
import type { ReportTransaction, ReportTrip } from '@quillon/rider-app-client/reports'

import { buildStyles, type TripReportColors } from './buildStyles'
import { buildSummaryPage } from './buildSummaryPage'
import { buildTransactionPage } from './buildTransactionPage'
import { buildTripDetailsPage } from './buildTripDetailsPage'
import type { PaymentMethodsById } from './getPaymentMethodName'
import { element } from './markup'
import { buildClientLine, type ReportRider } from './pageParts'

const tripsOfPage = 6
const transactionsOfPage = 15

export type TripReportInput = {
  /** Unix seconds, like `to`. */
  from: number
  to: number
  organizationName: string
  rider: ReportRider
  currency: Currency
  trips: readonly ReportTrip[]
  transactions: readonly ReportTransaction[]
  walletBalance?: number
  paymentMethodsById: PaymentMethodsById
  layout?: { isLandscape?: boolean; colors?: Partial<TripReportColors> }
}

/** Writes the rider's trips and payments of a period as a document to print. */
export class TripReportGenerator {
  readonly isLandscape: boolean

  constructor(private readonly input: TripReportInput) {
    this.isLandscape = input.layout?.isLandscape ?? true
  }

  generate() {
    return { html: this.buildHtml(), isLandscape: this.isLandscape }
  }

  buildHtml(): string {
    const styles = buildStyles({ ...this.input.layout, isLandscape: this.isLandscape })
    return `<!doctype html>${element(
      'html',
      element('head', `<meta charset="utf-8">${styles}`) +
        element('body', this.buildPages().join('')),
    )}`
  }

  buildPages(): string[] {
    const { trips, transactions, ...input } = this.input
    const tripPages = cut(trips, tripsOfPage)
    const transactionPages = cut(transactions, transactionsOfPage)
    const page = {
      ...input,
      clientLine: buildClientLine(input),
      totalPages: 1 + tripPages.length + transactionPages.length,
    }
    return [
      buildSummaryPage({ ...page, trips, pageNumber: 1 }),
      ...tripPages.map((group, index) =>
        buildTripDetailsPage({ ...page, trips: group, pageNumber: 2 + index }),
      ),
      ...transactionPages.map((group, index) =>
        buildTransactionPage({
          ...page,
          transactions: group,
          pageNumber: 2 + tripPages.length + index,
        }),
      ),
    ]
  }
}

const cut = <Row>(rows: readonly Row[], size: number): Row[][] =>
  Array.from({ length: Math.ceil(rows.length / size) }, (_, index) =>
    rows.slice(index * size, (index + 1) * size),
  )
