const http = require('node:http')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
const generated = ['dist', '.cache', 'test-results', 'playwright-report'].join('|').replaceAll('.', '\\.')
config.resolver.blockList = [
  new RegExp(`^${__dirname.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}/(${generated})/.*`),
]

// The bundler keeps transformed files; builds with and without the catalogue must not share them.
config.cacheVersion = `${config.cacheVersion}:${process.env.EXPO_PUBLIC_CATALOGUE ?? ''}`

// The stack looks through all of React Native for one name that may be missing. In a browser that would load
// every component there is.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' &&
  name.startsWith('react-native') &&
  context.originModulePath.endsWith('/@react-navigation/stack/lib/module/views/InteractionManager.js')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform)

// While developing, the page comes from Metro and everything else from the local back end, on one address.
const backend = process.env.LOCAL_BACKEND
const BACKEND_PATHS =
  /^\/(app-config\.js|auth|users|features|personalization|platform|control|integration|wiki\/api|search\/api|expense\/v1|ai-chatbot|social\/notification)(\/|\?|$)/

if (backend) {
  config.server.enhanceMiddleware = (metro) => (request, response, next) => {
    if (!BACKEND_PATHS.test(request.url)) return metro(request, response, next)
    const forward = http.request(
      new URL(request.url, backend),
      { method: request.method, headers: request.headers },
      (answer) => {
        response.writeHead(answer.statusCode, answer.headers)
        answer.pipe(response)
      },
    )
    forward.on('error', () => {
      response.statusCode = 502
      response.end('The local back end does not answer.')
    })
    response.on('close', () => forward.destroy())
    request.pipe(forward)
  }
}

module.exports = config
