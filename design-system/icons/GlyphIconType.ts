import type { EnumValue } from '@quillon/schema/defineEnum'

/** The styles that the server may name for an icon. The app draws all of them in the solid one. */
export const GlyphIconType = {
  Solid: 'fas',
  DuotoneLight: 'fadl',
  SharpSolid: 'fass',
  DuotoneThin: 'fadt',
  Regular: 'far',
  SharpDuotoneSolid: 'fasds',
  SharpRegular: 'fasr',
  SharpDuotoneRegular: 'fasdr',
  Light: 'fal',
  SharpDuotoneLight: 'fasdl',
  SharpLight: 'fasl',
  SharpDuotoneThin: 'fasdt',
  Thin: 'fat',
  Brands: 'fab',
  SharpThin: 'fast',
  Kit: 'fak',
  Duotone: 'fad',
  KitDuotone: 'fakd',
  DuotoneRegular: 'fadr',
} as const
export type GlyphIconType = EnumValue<typeof GlyphIconType>
