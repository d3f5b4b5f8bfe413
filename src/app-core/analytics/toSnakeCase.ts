/** "organizationId" gives "organization_id"; signs between words go the same way. */
export const toSnakeCase = (text: string) =>
  (text.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? [text]).join('_').toLowerCase()
