const expo = require('eslint-config-expo/flat')

const importDirections = require('./scripts/import-directions')
const missing = require('./scripts/missing-on-phones')

const isMissing = { message: 'The phones’ engine lacks it.' }

module.exports = [
  {
    ignores: [
      '**/*.json',
      'dist/',
      '.expo/',
      '.cache/',
      'android/',
      'ios/',
      'screens/',
      'test-results/',
    ],
  },
  ...expo,
  {
    linterOptions: { reportUnusedDisableDirectives: 'error' },
    settings: { 'import/resolver': { typescript: { project: 'tsconfig.json' } } },
    rules: {
      'import/no-restricted-paths': ['error', importDirections],
      'import/no-duplicates': 'error',
      'import/no-default-export': 'error',
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [
            { pattern: '@quillon/**', group: 'internal', position: 'before' },
            { pattern: '@/**', group: 'internal' },
          ],
          pathGroupsExcludedImportTypes: ['builtin'],
          'newlines-between': 'always',
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      // The type check does these, once per platform.
      'import/export': 'off',
      'import/namespace': 'off',
      'import/named': 'off',
      'import/no-unresolved': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'no-undef': 'off',
      'no-redeclare': 'off',
      'no-console': 'error',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-redeclare': 'off',
    },
  },
  {
    files: [
      'routes/**',
      'gallery/routes/**',
      'index.ts',
      '*.config.{js,ts}',
      'e2e/*.config.ts',
      'e2e/secondTries.ts',
    ],
    rules: { 'import/no-default-export': 'off' },
  },
  {
    files: ['routes/**', 'src/**', 'design-system/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              regex: '^@quillon/[^/]+$',
              message: 'Import the leaf module: the bundler keeps whatever an index passes on.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['routes/**', 'src/**', 'design-system/**', 'packages/**', 'gallery/**'],
    ignores: ['**/*.test.*', '**/*.web.*'],
    rules: {
      'no-restricted-globals': [
        'error',
        ...missing.globals.map((name) => ({ name, ...isMissing })),
      ],
      'no-restricted-properties': [
        'error',
        ...missing.arrayMethods.map((property) => ({ property, ...isMissing })),
        ...['Intl', 'Symbol'].flatMap((object) =>
          missing[object].map((property) => ({ object, property, ...isMissing })),
        ),
      ],
    },
  },
  { files: ['scripts/**', 'sandbox/**', 'e2e/**'], rules: { 'no-console': 'off' } },
]
