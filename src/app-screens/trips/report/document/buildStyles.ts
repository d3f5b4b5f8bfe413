export type TripReportColors = {
  text: string
  textSecondary: string
  textInverse: string
  primary: string
  border: string
  bgSubtle: string
  bgStripe: string
}

/** Of paper, whatever the edition's theme is. */
export const DEFAULT_TRIP_REPORT_COLORS: TripReportColors = {
  text: '#20202A',
  textSecondary: '#5A646E',
  textInverse: '#ffffff',
  primary: '#15386C',
  border: '#D0D9E3',
  bgSubtle: '#F8FAFC',
  bgStripe: '#F3F5F9',
}

type Options = { colors?: Partial<TripReportColors>; isLandscape?: boolean }

export function buildStyles({ colors, isLandscape = true }: Options = {}): string {
  const used = { ...DEFAULT_TRIP_REPORT_COLORS, ...colors }
  return `<style>
:root {
  --color-text: ${used.text};
  --color-text-secondary: ${used.textSecondary};
  --color-text-inverse: ${used.textInverse};
  --color-primary: ${used.primary};
  --color-border: ${used.border};
  --color-bg-subtle: ${used.bgSubtle};
  --color-bg-stripe: ${used.bgStripe};
}
* { -webkit-print-color-adjust: exact !important; print-color-adjust: exact !important; }
@page { size: Letter ${isLandscape ? 'landscape' : 'portrait'}; margin: 0; }
html, body { height: 100%; margin: 0; padding: 0; }
body { font-family: Arial, sans-serif; color: var(--color-text); font-size: 11px; }
.page {
  height: 100%; margin: 0; padding: 0.15in; box-sizing: border-box;
  display: flex; flex-direction: column; justify-content: space-between;
}
.page-break { page-break-before: always; }
.header {
  background: var(--color-primary); color: var(--color-text-inverse); padding: 12px 32px; margin-bottom: 0;
}
.org-name { font-size: 16px; font-weight: 700; margin-bottom: 2px; color: var(--color-text-inverse); }
.title, .section-title { font-size: 14px; font-weight: 400; color: var(--color-text-inverse); }
.client-line {
  display: flex; gap: 32px; font-size: 11px; padding: 8px 32px; margin-bottom: 8px;
  background: var(--color-bg-subtle); border-bottom: 1px solid var(--color-border);
}
.summary-section { padding: 0 32px; max-width: 55%; }
.summary-title {
  font-size: 14px; font-weight: 700; padding: 2px 0 2px 8px; margin: 24px 0 8px;
  border-left: 12px solid var(--color-primary);
}
.summary-row {
  display: flex; justify-content: space-between; padding: 12px 0; border-bottom: 1px solid var(--color-border);
}
.summary-row:last-child { border-bottom: none; }
.summary-row-bold { font-weight: 700; }
table {
  width: calc(100% - 64px); margin: 0 32px; border-collapse: collapse; table-layout: fixed; font-size: 9px;
}
th, td {
  border: 1px solid var(--color-border); padding: 6px 8px; vertical-align: top; overflow-wrap: break-word;
}
th { background: var(--color-primary); color: var(--color-text-inverse); font-weight: 700; text-align: left; }
tbody tr:nth-child(odd) td { background: var(--color-bg-stripe); }
.trip-date, .trip-time, .trip-fare { width: 7%; }
.trip-id { width: 8%; }
.trip-status, .trip-address, .trip-riders, .trip-payment { width: 10%; }
.transaction-date { width: 16%; }
.transaction-status, .transaction-fare { width: 18%; }
.transaction-type { width: 22%; }
.transaction-payment { width: 26%; }
.footer {
  font-size: 10px; color: var(--color-text-secondary); display: flex; justify-content: space-between;
  padding: 8px 32px; margin-top: auto; border-top: 1px solid var(--color-border);
}
</style>`
}
