// Builds the app's icon font from the glyphs listed in design-system/icons/font/names.json: those in
// its folder `drawings` are our own, the others come from the free solid icon set. To add a glyph,
// list its name (and draw it, on a grid 512 high, if the free set lacks it), then `npm run glyphs`.
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import opentype from 'opentype.js'

const { Font, Glyph, parse, Path } = opentype

const folder = 'design-system/icons'
const iconSet = '@expo/vector-icons/build/vendor/react-native-vector-icons'
const { names, aliases } = JSON.parse(readFileSync(`${folder}/font/names.json`, 'utf8'))

const require = createRequire(import.meta.url)
const freeCodes = require(`${iconSet}/glyphmaps/FontAwesome6Free.json`)
const freeFile = readFileSync(require.resolve(`${iconSet}/Fonts/FontAwesome6_Solid.ttf`))
const freeFont = parse(new Uint8Array(freeFile).buffer)

/** The em box reaches from 64 below the line to 448 above it, so that a glyph fills its line. */
const unitsPerEm = 512
const ascender = 448
const firstOwnCode = 0xe900

function readDrawing(file) {
  const svg = readFileSync(file, 'utf8')
  const [, width] = svg.match(/viewBox="0 0 (\d+) 512"/)
  const [, outline] = svg.match(/ d="([^"]+)"/)
  const path = Path.fromSVG(outline, { flipY: true, flipYBase: ascender })
  return { path, advanceWidth: Number(width) }
}

const codes = {}
const glyphs = [new Glyph({ name: '.notdef', unicode: 0, advanceWidth: 512, path: new Path() })]
let ownCode = firstOwnCode
for (const name of names) {
  const drawing = `${folder}/font/drawings/${name}.svg`
  const isOwn = existsSync(drawing)
  const code = isOwn ? ownCode++ : freeCodes[name]
  if (!code) throw new Error(`The free icon set has no "${name}": draw it as ${drawing}.`)
  if (!Object.values(codes).includes(code)) {
    const { path, advanceWidth } = isOwn
      ? readDrawing(drawing)
      : freeFont.charToGlyph(String.fromCodePoint(code))
    glyphs.push(new Glyph({ name, unicode: code, advanceWidth, path }))
  }
  codes[name] = code
}
for (const [alias, name] of Object.entries(aliases)) codes[alias] = codes[name]

const font = new Font({
  familyName: 'Glyphs',
  styleName: 'Regular',
  unitsPerEm,
  ascender,
  descender: ascender - unitsPerEm,
  glyphs,
})
writeFileSync(`${folder}/font/Glyphs.otf`, Buffer.from(font.toArrayBuffer()))

const lines = Object.keys(codes)
  .sort()
  .map((name) => `  ${/\W/.test(name) ? `'${name}'` : name}: 0x${codes[name].toString(16)},`)
writeFileSync(
  `${folder}/glyphCodes.ts`,
  `/** Where the icon font holds each glyph. Written by \`npm run glyphs\`. */
export const glyphCodes = {
${lines.join('\n')}
} as const
`,
)
console.log(`${glyphs.length - 1} glyphs under ${lines.length} names`)
