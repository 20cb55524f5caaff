// Several megabytes of text: this module is reached through import() alone.
import babel from '@babel/standalone/babel.min.js'
import tailwind from '@tailwindcss/browser/dist/index.global.js'
import react from 'react-18/umd/react.production.min.js'
import reactDom from 'react-dom-18/umd/react-dom.production.min.js'
import reactIs from 'react-is-18/umd/react-is.production.min.js'
import recharts from 'recharts-3/umd/Recharts.js'

/** The scripts that the assistant's pages may run, by the names under which pages ask for them, in their order. */
export const pageLibraries: Readonly<Record<string, string>> = {
  'react.production.min.js': react,
  'react-dom.production.min.js': reactDom,
  // It looks for a small helper on the page.
  'recharts.production.min.js': `${reactIs}\n;${recharts}`,
  'babel.min.js': babel,
  'tailwind-browser.js': tailwind,
}
