/**
 * Sets the lint rules for the app, its packages and its tooling, above all which folder may import
 * from which. The path lists are declared first and then used in the exported array. In that array
 * a later entry replaces an earlier one's options for the same rule, so the order of entries
 * matters.
 */
const { defineConfig } = require('eslint/config');
const expoConfig = require('eslint-config-expo/flat');

/** Each floor of HANDBOOK.md may import only from the floors below it. */
const floors = [
  { target: './src/core', from: ['./src/design', './src/patterns', './src/features', './src/app'] },
  { target: './src/design', from: ['./src/patterns', './src/features', './src/app'] },
  { target: './src/patterns', from: ['./src/features', './src/app'] },
  { target: './src/features', from: './src/app' },
  { target: './packages', from: './src' },
  { target: ['./src', './packages'], from: ['./local-platform', './e2e', './scripts'] },
];

/**
 * Used twice: as the paths that app code may not import, and as files exempt from that ban, so
 * sample files can import one another.
 */
const sampleData = ['src/**/*{d,D}evFixtures.ts', 'src/**/sample/**', 'src/features/sampleBusiness/**'];

const withoutSamples = {
  target: './src',
  from: sampleData,
  message: 'Sample data is for the local platform and for tests; the app ships without it.',
};

/** Features import only from the index files of `design` and `patterns`, so that the files behind them can move. */
const insides = {
  regex: '^@/(design/(?!(pictures|search|testProviders)$)|patterns/)',
  message:
    'Import from "@/design" or "@/patterns". The latter hands on what features need of the kit\'s insides.',
};

module.exports = defineConfig([
  { ignores: ['dist/**', '.cache/**', '.expo/**', 'android/**', 'node_modules/**', 'expo-env.d.ts'] },
  ...expoConfig,
  {
    settings: { 'import/resolver': { typescript: { project: './tsconfig.json' } } },
    rules: {
      'import/no-restricted-paths': ['error', { zones: floors }],
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/no-duplicates': 'error',
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [
            { pattern: '{@,@assets}/**', group: 'internal' },
            // In one block: first the imports from parent folders, then those from the same folder.
            { pattern: './**', group: 'sibling', position: 'after' },
          ],
          pathGroupsExcludedImportTypes: [],
          distinctGroup: false,
          'newlines-between': 'always',
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      'no-console': 'error',
    },
  },
  {
    files: ['src/**'],
    ignores: ['**/*.test.*', ...sampleData],
    rules: { 'import/no-restricted-paths': ['error', { zones: [...floors, withoutSamples] }] },
  },
  {
    files: ['src/{features,app}/**'],
    rules: { 'no-restricted-imports': ['error', { patterns: [insides] }] },
  },
  { files: ['**/*.{js,cjs}'], languageOptions: { globals: { __dirname: 'readonly' } } },
  { files: ['**/*.{ts,tsx}'], rules: { '@typescript-eslint/no-explicit-any': 'error' } },
  {
    files: [
      'scripts/**',
      'local-platform/**',
      'e2e/**',
      '*.config.*',
      'packages/plugins/core/src/warnOnce.ts',
    ],
    rules: { 'no-console': 'off' },
  },
]);
