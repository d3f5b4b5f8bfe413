import { existsSync, readFileSync, statSync } from 'node:fs'
import path from 'node:path'
import { gzipSync } from 'node:zlib'

/** The edition's build configuration, as the page hands it to the app. */
export type PageConfiguration = Record<string, unknown>

const types: Record<string, string> = {
  '.css': 'text/css',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
}

/**
 * Serves the built browser app. Every path that is no file is a screen of the app, so it gets the
 * page; the configuration is written into it, and one build serves any port and edition.
 */
export function appPage(folder: string, configuration: () => PageConfiguration) {
  return (urlPath: string): Response | undefined => {
    const type = types[path.extname(urlPath)]
    return type ? builtFile(folder, urlPath, type) : page(folder, configuration())
  }
}

/** Compressing takes longer than sending, so it is done once for each file. */
const compressedFiles = new Map<string, Uint8Array<ArrayBuffer>>()

function builtFile(folder: string, urlPath: string, type: string) {
  // An absolute path can't climb above its root, so nothing outside the folder is reached.
  const file = path.join(folder, path.posix.normalize(urlPath))
  if (!existsSync(file) || !statSync(file).isFile()) return undefined
  const content = compressedFiles.get(file) ?? new Uint8Array(gzipSync(readFileSync(file)))
  compressedFiles.set(file, content)
  return new Response(content, {
    headers: {
      'Content-Type': type,
      'Content-Encoding': 'gzip',
      // Built files carry a hash of their content in their name.
      'Cache-Control': 'public, max-age=31536000, immutable',
    },
  })
}

function page(folder: string, configuration: PageConfiguration) {
  const constants = JSON.stringify(configuration).replaceAll('<', '\\u003c')
  const html = readFileSync(path.join(folder, 'index.html'), 'utf8').replace(
    '<head>',
    () => `<head><script>window.__RIDER_APP_CONSTANTS__ = ${constants}</script>`,
  )
  return new Response(html, {
    headers: { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store' },
  })
}
