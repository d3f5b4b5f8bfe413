/** Draws a real number from 0 to 1, 1 excluded. */
export type Generator = () => number

/** The small fast counter generator (sfc32), started from a hash of the seed. */
export function createGenerator(seed: string): Generator {
  let [a, b, c, counter] = hash(seed)
  const nextUint32 = () => {
    const result = (a + b + counter) | 0
    counter = (counter + 1) | 0
    a = b ^ (b >>> 9)
    b = (c + (c << 3)) | 0
    c = ((c << 21) | (c >>> 11)) + result
    return result >>> 0
  }
  // The first draws still show how alike two seeds are.
  for (let round = 0; round < 12; round++) nextUint32()

  // 53 bits, as many as a number between 0 and 1 holds.
  return () => ((nextUint32() >>> 5) * 2 ** 26 + (nextUint32() >>> 6)) / 2 ** 53
}

/** Four 32-bit numbers by FNV-1a, each from another start. */
function hash(text: string): [number, number, number, number] {
  const from = (start: number) => {
    let result = start
    for (let index = 0; index < text.length; index++) {
      result = Math.imul(result ^ text.charCodeAt(index), 0x01000193)
    }
    return result
  }
  return [from(0x811c9dc5), from(0x9e3779b9), from(0x243f6a88), 1]
}
