/** What a rider did to a note, as the analytics call it. */
export function getNoteChange(before: string, after: string) {
  if (before === after) return 'View'
  if (!before) return 'Add'
  return after ? 'Edit' : 'Remove'
}
