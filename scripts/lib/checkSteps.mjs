const node = process.execPath
const typeCheck = (platform, project) => ({
  name: `types, ${platform}`,
  command: node,
  args: ['node_modules/typescript-native/bin/tsc', '-p', project],
})

export const checkSteps = [
  typeCheck('Android', 'tsconfig.json'),
  typeCheck('iOS', 'tsconfig.ios.json'),
  typeCheck('browser', 'tsconfig.web.json'),
  { name: 'lint', command: 'npm', args: ['run', '--silent', 'lint'] },
  { name: 'circular imports', command: node, args: ['scripts/import-cycles.mjs'] },
  { name: 'formatting', command: 'npx', args: ['prettier', '--check', '--log-level', 'warn', '.'] },
  { name: 'unit tests', command: 'npx', args: ['jest'] },
]
