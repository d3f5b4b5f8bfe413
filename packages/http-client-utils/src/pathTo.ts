import { BadArgumentsError } from '@quillon/error-types/MetadataError'

/** The path of something below a resource: `pathTo('requests', id, 'tip')`. */
export function pathTo(resource: string, ...segments: string[]): string {
  return [resource, ...segments.map(encodeSegment)].join('/')
}

/**
 * An id as one segment of a path. Ids come from links and notifications too, so what could end the
 * segment is encoded, and what a URL parser would take for a step up is refused. Characters that
 * are legal there, such as ":", stay as they are.
 */
export function encodeSegment(segment: string): string {
  if (['', '.', '..'].includes(segment)) {
    throw new BadArgumentsError(`"${segment}" can't be part of a path`)
  }
  return encodeURIComponent(segment).replace(/%(?:3A|40|24|26|2B|2C|3B|3D)/g, decodeURIComponent)
}
