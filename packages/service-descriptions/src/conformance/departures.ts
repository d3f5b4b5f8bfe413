import type { ErrorObject } from 'ajv'

/** What a validation found, one line for each field that is wrong. */
export function toDepartures(errors: readonly ErrorObject[] | null | undefined): string[] {
  // "if" and the like only repeat what the errors within them have said.
  const telling = (errors ?? []).filter(({ keyword }) => keyword !== 'if')
  return [...new Set(telling.map(describe))]
}

function describe({ instancePath, keyword, params, message, data }: ErrorObject): string {
  const place = instancePath
    .replace(/\/\d+(?=\/|$)/g, '[]')
    .replace(/^\//, '')
    .replace(/\//g, '.')
  const field = (name: string) => (place ? `${place}.${name}` : name)
  switch (keyword) {
    case 'required':
      return `${field(params.missingProperty)} is missing`
    case 'additionalProperties':
      return `${field(params.additionalProperty)} is unknown`
    case 'enum':
      return `${place} must be one of ${params.allowedValues.join(', ')}, not ${data}`
    default:
      return `${place || 'all of it'} ${message}`
  }
}
