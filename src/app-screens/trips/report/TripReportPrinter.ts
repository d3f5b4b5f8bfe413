import { printToFile } from '@/device/printing'

type ReportDocument = { html: string; isLandscape: boolean }

/** US Letter, in points. */
const shortSide = 612
const longSide = 792

/** Brings a report to paper. Where the browser prints, there is no file. */
export const TripReportPrinter = {
  saveToFile: ({ html, isLandscape }: ReportDocument) =>
    printToFile({
      html,
      width: isLandscape ? longSide : shortSide,
      height: isLandscape ? shortSide : longSide,
    }),
}
