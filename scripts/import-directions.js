const { existsSync, readdirSync } = require('fs')
const path = require('path')

const root = path.resolve(__dirname, '..')
const screens = 'src/app-screens'
const dataHalf = '{stores,queries,rules}'

/** Who may import whom. Whatever a row doesn't name is refused. */
const mayImport = {
  routes: ['src/app-start', screens, 'design-system', 'src/app-core'],
  'src/app-start': [
    screens,
    'src/map',
    'design-system',
    'src/app-core',
    'src/locales',
    'src/device',
    'packages',
    'editions',
    'assets',
  ],
  [screens]: [
    'src/map',
    'design-system',
    'src/app-core',
    'src/locales',
    'src/device',
    'packages',
    'assets',
  ],
  'src/map': ['design-system', 'src/app-core', 'src/locales', 'src/device', 'packages', 'assets'],
  'design-system': ['src/app-core', 'src/locales', 'src/device', 'packages', 'editions', 'assets'],
  gallery: [screens, 'design-system', 'src/app-core', 'src/device', 'packages'],
  'src/app-core': ['src/locales', 'src/device', 'packages', 'editions', 'assets'],
  'src/locales': ['src/device', 'packages'],
  'src/device': ['packages', 'assets'],
  packages: [],
  sandbox: ['packages'],
  e2e: ['sandbox', 'packages', 'editions'],
}
const folders = [...Object.keys(mayImport), 'editions', 'scripts']

const glob = (folder) => `${root}/${folder}/**`

const layerZones = Object.entries(mayImport).map(([layer, allowed]) => ({
  target: `./${layer}`,
  from: folders.filter((folder) => folder !== layer && !allowed.includes(folder)).map(glob),
  // The map reads what screens know (the active ride, the favourites) but never draws a screen.
  except: layer === 'src/map' ? [`${root}/${screens}/*/${dataHalf}/**`] : [],
  message: `${layer} may import only: ${allowed.join(', ') || 'its like'}.`,
}))

const families = existsSync(path.join(root, screens))
  ? readdirSync(path.join(root, screens), { withFileTypes: true })
      .filter((entry) => entry.isDirectory())
      .map((entry) => entry.name)
  : []

const familyZones = families.flatMap((family) => [
  {
    target: `./${screens}/${family}`,
    from: [glob(screens)],
    except: [
      glob(`${screens}/${family}`),
      `${root}/${screens}/{lateScreen,*/index}.{ts,tsx}`,
      `${root}/${screens}/*/${dataHalf}/**`,
    ],
    message: 'Another family is reached only by its door (index.ts) or its data half.',
  },
  {
    target: `./${screens}/${family}/${dataHalf}/**`,
    from: [glob(screens), glob('src/map'), glob('design-system')],
    except: [`${root}/${screens}/*/${dataHalf}/**`],
    message: "A family's data half stands below components: only other data halves and app-core.",
  },
])

const routeZone = {
  target: './routes',
  from: [glob(screens)],
  except: ['lateScreen', '*/index', '**/with*'].map(
    (file) => `${root}/${screens}/${file}.{ts,tsx}`,
  ),
  message: 'Only home is part of the start: add the screen to screens.ts and use lateScreen.',
}

module.exports = { zones: [...layerZones, ...familyZones, routeZone], basePath: root }
