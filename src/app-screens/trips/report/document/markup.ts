const references: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
}

/** Whatever people or the platform have written prints as typed. */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => references[sign]!)

/** An element around markup that is safe already. */
export const element = (name: string, content: string, className?: string) =>
  `<${name}${className ? ` class="${className}"` : ''}>${content}</${name}>`

export const div = (className: string, text: string) => element('div', escapeHtml(text), className)
export const span = (text: string) => element('span', escapeHtml(text))

export type Column<Row> = { title: string; className: string; valueOf: (row: Row) => string }

export const buildTable = <Row>(columns: readonly Column<Row>[], rows: readonly Row[]) => {
  const head = columns.map(({ title, className }) => element('th', escapeHtml(title), className))
  const body = rows.map((row) =>
    element('tr', columns.map(({ valueOf }) => element('td', escapeHtml(valueOf(row)))).join('')),
  )
  return element(
    'table',
    element('thead', element('tr', head.join(''))) + element('tbody', body.join('')),
  )
}
