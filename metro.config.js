const { resolve } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
const generated = ['dist', '.cache', 'test-results', 'playwright-report'].join('|').replaceAll('.', '\\.')
config.resolver.blockList = [
  new RegExp(`^${__dirname.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}/(${generated})/.*`),
]

// The bundler caches transformed files. Builds with and without the catalogue must not share that cache.
config.cacheVersion = `${config.cacheVersion}:${process.env.EXPO_PUBLIC_CATALOGUE ?? ''}`

config.transformer.babelTransformerPath = require.resolve('./scripts/page-texts.js')

const { getTransformOptions } = config.transformer
config.transformer.getTransformOptions = async (entries, options, dependenciesOf) => {
  const { transform } = await getTransformOptions(entries, options, dependenciesOf)
  // Phones run a module when something of it is first used, not when the app starts.
  return { transform: { ...transform, inlineRequires: options.platform !== 'web' } }
}

const tabPart = resolve(__dirname, 'src/design-system/layout/TabPart.web.tsx')

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web') {
    const from = context.originModulePath
    // The stack navigator imports all of React Native to look up one export that may be missing. In a browser
    // that would load every component.
    if (
      name.startsWith('react-native') &&
      from.endsWith('/@react-navigation/stack/lib/module/views/InteractionManager.js')
    ) {
      return { type: 'empty' }
    }
    // For tab views. The bundler resolves a name once for each folder, so this cannot apply to a single file.
    if (name === 'react-native-web/dist/exports/View' && from.includes('/react-native-tab-view/')) {
      return { type: 'sourceFile', filePath: tabPart }
    }
  }
  return context.resolveRequest(context, name, platform)
}

module.exports = config
