import { buildConfig } from '@/foundation/config/buildConfig'
import { ARTIFACT_DESIGN_CSS, ARTIFACT_HOST_TOKENS, SR_ONLY } from './artifactStyles'
import type { ArtifactRenderKind } from './artifactTypes'
import { componentBootstrap } from './componentBootstrap'

// Contents and libraries may contain patterns such as "$&". Always insert them with a replacer function,
// never as a replacement string.

const loadLibraries = () => import('./pageLibraries').then((module) => module.pageLibraries)

const script = (text: string) =>
  // A library may contain "</script>", which would end the element.
  `<script>${text.replace(/<\/script/gi, (end) => end.replace('/', '\\/'))}</script>`

const policy = (...rules: string[]) =>
  `<meta http-equiv="Content-Security-Policy" content="default-src 'none'; ${rules.join('; ')};">`

const standard = (rules: string, css: string, body: string) => `<!DOCTYPE html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">${rules}<style>${css}</style></head><body>${body}</body></html>`

const buildSvgHtml = (content: string) =>
  standard(
    '',
    'html,body{margin:0}body{padding:16px}',
    content.replace(
      /<svg\b[^>]*>/,
      (start) => `${start}<style>${ARTIFACT_HOST_TOKENS}\n${ARTIFACT_DESIGN_CSS}</style>`,
    ),
  )

/** "#1A73E8" becomes "26, 115, 232". */
const tripletOf = (color: string) => {
  const value = Number.parseInt(color.replace('#', ''), 16)
  return [value >> 16, value >> 8, value].map((channel) => channel & 255).join(', ')
}

// Never rotates the labels of numeric axes. The chart library leaves out labels that do not fit.
const LEVEL_TICKS = `(function () {
  var library
  Object.defineProperty(window, 'Chart', {
    configurable: true,
    get: function () { return library },
    set: function (value) {
      library = value
      var scales = value && value.defaults && value.defaults.scales
      if (!scales) return
      ;['linear', 'logarithmic'].forEach(function (name) {
        if (scales[name]) scales[name].ticks = Object.assign({}, scales[name].ticks, { maxRotation: 0, minRotation: 0 })
      })
    }
  })
})()`

function buildChartHtml(content: string, primaryColor: string) {
  const triplet = tripletOf(primaryColor)
  return standard(
    policy(
      `script-src 'unsafe-inline' ${buildConfig.chartScriptCdnOrigin}`,
      "style-src 'unsafe-inline'",
      'img-src data: https:',
      "connect-src 'none'",
    ),
    `:root{--ep-primary-color:${primaryColor};--ep-primary-2:${triplet}}body{margin:0;padding:16px;font-family:-apple-system, Roboto, sans-serif}${SR_ONLY}`,
    script(LEVEL_TICKS) +
      content
        .replaceAll('var(--ep-primary-color)', () => primaryColor)
        .replaceAll('var(--ep-primary-2)', () => triplet),
  )
}

const VENDOR_SCRIPT =
  /<script\b[^>]*?\ssrc\s*=\s*(?:"[^"]*\/sandbox-vendor\/([\w.-]+)(?:[?#][^"]*)?"|'[^']*\/sandbox-vendor\/([\w.-]+)(?:[?#][^']*)?')[^>]*>\s*<\/script\s*>/gi

async function inlineSandboxVendorScripts(page: string) {
  if (page.search(VENDOR_SCRIPT) < 0) return page
  const libraries = await loadLibraries()
  return page.replace(VENDOR_SCRIPT, (element, name = '', otherName = '') => {
    const file = name || otherName
    return Object.hasOwn(libraries, file) ? script(libraries[file]) : element
  })
}

function placePolicy(page: string, rules: string) {
  const head = /<head(\s[^>]*)?>/i
  if (head.test(page)) return page.replace(head, (start) => start + rules)
  const root = /<html(\s[^>]*)?>/i
  if (root.test(page)) return page.replace(root, (start) => `${start}<head>${rules}</head>`)
  return `<!DOCTYPE html><html lang="en"><head>${rules}</head><body>${page}</body></html>`
}

function buildPageHtml(content: string) {
  const pagePolicy = policy(
    `script-src 'unsafe-inline' ${buildConfig.pageScriptCdnOrigin}`,
    "style-src 'unsafe-inline'",
    'img-src data: https:',
    'font-src data:',
    "connect-src 'none'",
  )
  // Insert the policy before the libraries, because their code also contains tags such as `<head>`.
  return inlineSandboxVendorScripts(placePolicy(content, pagePolicy))
}

async function buildReactFileHtml(content: string) {
  const libraries = await loadLibraries()
  return standard(
    policy(
      `script-src 'unsafe-inline' 'unsafe-eval' ${buildConfig.pageScriptCdnOrigin}`,
      "style-src 'unsafe-inline'",
      'img-src data: https:',
      "connect-src 'none'",
      "frame-src 'none'",
      "object-src 'none'",
    ),
    'html,body{margin:0;padding:0;min-height:100%}#root{min-height:100%}',
    `<div id="root"></div>${Object.values(libraries).map(script).join('')}<script>${componentBootstrap(content)}</script>`,
  )
}

/** Builds the HTML document of an artifact, with its styles and libraries. Its scripts cannot fetch data. */
export async function buildArtifactHtml(kind: ArtifactRenderKind, content: string, primaryColor: string) {
  switch (kind) {
    case 'svg':
      return buildSvgHtml(content)
    case 'page':
      return buildPageHtml(content)
    case 'react-file':
      return buildReactFileHtml(content)
    default:
      return buildChartHtml(content, primaryColor)
  }
}
