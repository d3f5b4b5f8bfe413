// Fails when modules import one another in a circle, or when in-house libraries do so through
// different modules. One pass over all files; the lint rule for cycles takes minutes for the same.
import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'

const folders = ['packages', 'src', 'design-system', 'routes', 'sandbox', 'e2e', 'gallery']
const isSource = (file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$|node_modules/.test(file)

const files = new Set(
  folders.flatMap((folder) =>
    readdirSync(folder, { recursive: true })
      .filter(isSource)
      .map((file) => path.join(folder, file)),
  ),
)

const endings = ['.ts', '.tsx', '/index.ts', '/index.tsx']
const twins = ['', '.web', '.ios', '.android', '.native']

/** All files that an import may mean, a platform's twins included. */
function resolve(name, importer) {
  const place = name.startsWith('.')
    ? path.join(path.dirname(importer), name)
    : name
        .replace(/^@quillon\/([\w-]+)\/?/, 'packages/$1/src/')
        .replace(/^@\/design-system\//, 'design-system/')
        .replace(/^@\//, 'src/')
  return endings
    .flatMap((ending) =>
      twins.map((twin) => path.normalize(place + ending.replace('.', `${twin}.`))),
    )
    .filter((file) => files.has(file))
}

/** What a module needs in order to run; imports of types vanish when it is built. */
function findImports(file) {
  const text = readFileSync(file, 'utf8')
  const found = text.matchAll(/^(?:import|export)\s(?!type\b)(?:[^'";]*?\sfrom\s)?'([^']+)'/gm)
  return [...found].flatMap(([, name]) => resolve(name, file))
}

/** A circle in the graph, or nothing. */
function findCycle(graph) {
  const done = new Set()
  const road = []
  function follow(node) {
    if (road.includes(node)) return [...road.slice(road.indexOf(node)), node]
    if (done.has(node)) return
    road.push(node)
    for (const next of graph.get(node) ?? []) {
      const cycle = follow(next)
      if (cycle) return cycle
    }
    road.pop()
    done.add(node)
  }
  for (const node of graph.keys()) {
    const cycle = follow(node)
    if (cycle) return cycle
  }
}

const modules = new Map([...files].map((file) => [file, findImports(file)]))

const libraryOf = (file) => file.match(/^packages\/([\w-]+)/)?.[1]
const libraries = new Map()
for (const [file, imports] of modules) {
  const library = libraryOf(file)
  const others = imports.map(libraryOf).filter((other) => other && other !== library)
  if (library) libraries.set(library, new Set([...(libraries.get(library) ?? []), ...others]))
}

const cycle = findCycle(modules) ?? findCycle(libraries)
if (cycle) {
  console.error(`These import one another in a circle:\n${cycle.join('\n→ ')}`)
  process.exit(1)
}
