// Fails when in-house libraries import one another in a circle. The lint rule for cycles sees
// files only, so it misses a circle whose ends lie in different modules of two packages.
import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'

const isSource = (file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file)

const importsOf = new Map(
  readdirSync('packages').map((name) => {
    const files = readdirSync(path.join('packages', name), { recursive: true }).filter(isSource)
    const found = files.flatMap((file) => {
      const text = readFileSync(path.join('packages', name, file), 'utf8')
      return [...text.matchAll(/(?:from|import)\s*\(?'@quillon\/([\w-]+)/g)].map(
        (match) => match[1],
      )
    })
    return [name, new Set(found.filter((other) => other !== name))]
  }),
)

function findCycle(name, road = []) {
  if (road.includes(name)) return [...road.slice(road.indexOf(name)), name]
  for (const next of importsOf.get(name) ?? []) {
    const cycle = findCycle(next, [...road, name])
    if (cycle) return cycle
  }
}

for (const name of importsOf.keys()) {
  const cycle = findCycle(name)
  if (cycle) {
    console.error(`Packages import one another in a circle: ${cycle.join(' → ')}`)
    process.exit(1)
  }
}
