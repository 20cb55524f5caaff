// Not as the machine has it: production leaves out React's `act`, and a proxy cannot reach the local back end.
process.env.NODE_ENV = 'test'
process.env.no_proxy = '*'

const { watchPlugins: _, ...ui } = require('jest-expo/ios/jest-preset')
const swc = [
  '@swc/jest',
  {
    jsc: {
      parser: { syntax: 'typescript', tsx: true },
      target: 'es2022',
      transform: { react: { runtime: 'automatic' } },
    },
    module: { type: 'commonjs' },
  },
]
const paths = { '^@/(.*)$': '<rootDir>/src/$1' }
// Without a DOM, tests need the phone version, which decodes HTML entities itself.
const entities = { '^@/platform/html-entities$': '<rootDir>/src/platform/html-entities/index.native.ts' }
const ignore = ['<rootDir>/dist/', '<rootDir>/.cache/']

module.exports = {
  cacheDirectory: '<rootDir>/.cache/jest',
  // The first test of a file also waits for its modules to load, which takes long on a busy machine.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'logic',
      cacheDirectory: '<rootDir>/.cache/jest',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/src/**/*.test.ts', '<rootDir>/local-backend/**/*.test.ts'],
      modulePathIgnorePatterns: ignore,
      setupFiles: ['<rootDir>/jest/logic-setup.ts'],
      transform: { '\\.[jt]sx?$': swc },
      transformIgnorePatterns: ['node_modules/(?!(mst-query|@react-navigation)/)'],
      moduleNameMapper: {
        '\\.(png|jpg|webp|mp4)$': '<rootDir>/jest/file-stub.ts',
        '^react-native$': '<rootDir>/jest/react-native-stub.ts',
        '^@/i18n/firstTables$': '<rootDir>/src/i18n/firstTables.native.ts',
        ...entities,
        ...paths,
      },
    },
    {
      ...ui,
      displayName: 'ui',
      cacheDirectory: '<rootDir>/.cache/jest',
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      modulePathIgnorePatterns: ignore,
      // The phone versions need native modules. The browser versions have the same types.
      moduleNameMapper: {
        ...entities,
        '^@/platform/([^/]+)$': ['<rootDir>/src/platform/$1/index.ts', '<rootDir>/src/platform/$1.ts'],
        ...ui.moduleNameMapper,
        ...paths,
      },
      resolver: 'react-native-worklets/jest/resolver.js',
      setupFiles: [...ui.setupFiles, '<rootDir>/jest/ui-setup.ts'],
      transform: {
        'node_modules/(?!(react-native|@react-native|expo|expo-modules-core|@expo|jest-expo)/).+\\.[jt]sx?$':
          swc,
        ...ui.transform,
      },
      transformIgnorePatterns: [
        'node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|@react-navigation|@legendapp|mst-query))',
      ],
    },
  ],
}
