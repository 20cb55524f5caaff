/** Converts a text to a string literal in which "</script>" cannot end the script element. */
const escapeForInlineScript = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003c')

/** The script that compiles a component and renders what it exports, or shows the error. */
export const componentBootstrap = (source: string) => `(function () {
  var root = document.getElementById('root')
  var modules = { react: React, 'react-dom': ReactDOM, 'react-dom/client': ReactDOM, recharts: Recharts }
  function fail(error) {
    root.textContent = 'Render error: ' + ((error && error.message) || String(error))
  }
  // If rendering throws, React removes the whole tree, after this script has ended.
  window.addEventListener('error', function (event) {
    if (!root.hasChildNodes()) fail(event.error || event)
  })
  function requireShim(name) {
    if (Object.prototype.hasOwnProperty.call(modules, name)) return modules[name]
    throw new Error('Module not available in sandbox: ' + name)
  }
  try {
    var code = Babel.transform(${escapeForInlineScript(source)}, {
      presets: [['react', { runtime: 'classic' }]],
      plugins: ['transform-modules-commonjs'],
      sourceType: 'module'
    }).code
    var module = { exports: {} }
    new Function('module', 'exports', 'require', 'React', 'ReactDOM', 'Recharts', code)(
      module, module.exports, requireShim, React, ReactDOM, Recharts
    )
    ReactDOM.createRoot(root).render(React.createElement(module.exports.default || module.exports))
  } catch (error) {
    fail(error)
  }
})()`
