import { ast, defineRule, registerDiagnostic } from '@biomejs/runtime/plugin'

/** A layer may import only from itself and from the layers before it. */
const layers = ['platform', 'foundation', 'i18n', 'design-system', 'overlays', 'features', 'shell']

/** The paths inside a feature that the rest of the app may import. */
const open = ['', 'index', 'components', 'components/index']

/** The only folder that may import any file of any feature. */
const composition = /\/src\/shell\/composition\//

/** Returns the imported path below `src`, split at slashes, or undefined for packages and other folders. */
function targetOf(source, filePath) {
  if (source.startsWith('@/')) return source.slice(2).split('/')
  if (!source.startsWith('.')) return undefined
  const path = filePath.split('/').slice(0, -1)
  for (const part of source.split('/')) {
    if (part === '..') path.pop()
    else if (part !== '.') path.push(part)
  }
  return folders(path.join('/'))
}

const folders = (filePath) => filePath.split('/src/')[1]?.split('/')

function check(node, text, { filePath }, isType) {
  const target = targetOf(text.slice(1, -1), filePath)
  if (!target) return
  const [layer, feature] = folders(filePath) ?? []
  const [targetLayer, targetFeature, ...inside] = target
  // Types may be imported from any layer, because they do not exist at runtime.
  if (!isType && layers.includes(layer) && layers.indexOf(targetLayer) > layers.indexOf(layer)) {
    registerDiagnostic(node, 'error', `${layer} lies below ${targetLayer} and may not use it`)
  }
  if (targetLayer !== 'features' || (layer === 'features' && feature === targetFeature)) return
  if (open.includes(inside.join('/')) || composition.test(filePath)) return
  registerDiagnostic(
    node,
    'error',
    "use what the feature's index.ts or components/index.ts exports; add it there if it is missing",
  )
}

export const layersOfImports = defineRule({
  query: ast('JS_MODULE_SOURCE'),
  run: (node, file) => check(node, node.text, file, Boolean(node.parent.typeToken)),
})

export const layersOfLazyImports = defineRule({
  query: ast('JS_IMPORT_CALL_EXPRESSION'),
  run: (node, file) => check(node, node.arguments.text.slice(1, -1), file, false),
})
