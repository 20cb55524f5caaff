const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
const generated = ['dist', '.cache', 'test-results', 'playwright-report'].join('|').replaceAll('.', '\\.')
config.resolver.blockList = [
  new RegExp(`^${__dirname.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}/(${generated})/.*`),
]

// The bundler keeps transformed files; builds with and without the catalogue must not share them.
config.cacheVersion = `${config.cacheVersion}:${process.env.EXPO_PUBLIC_CATALOGUE ?? ''}`

config.transformer.babelTransformerPath = require.resolve('./scripts/page-texts.js')

// The stack looks through all of React Native for one name that may be missing. In a browser that would load
// every component there is.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' &&
  name.startsWith('react-native') &&
  context.originModulePath.endsWith('/@react-navigation/stack/lib/module/views/InteractionManager.js')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform)

module.exports = config
