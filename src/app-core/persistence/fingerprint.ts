/**
 * By this number the device knows again what it mustn't keep, such as where a rider goes and with what needs.
 * It gives nothing away as long as there are far more possible values than numbers. `value` is plain JSON.
 */
export function fingerprint(value: readonly unknown[]): number {
  let sum = 0
  for (const character of JSON.stringify(value)) {
    sum = (Math.imul(sum, 31) + character.charCodeAt(0)) | 0
  }
  return sum
}
