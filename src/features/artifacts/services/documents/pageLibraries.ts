// Several megabytes of text: only load this module with import().
import babel from '@babel/standalone/babel.min.js'
import tailwind from '@tailwindcss/browser/dist/index.global.js'
import react from 'react-18/umd/react.production.min.js'
import reactDom from 'react-dom-18/umd/react-dom.production.min.js'
import reactIs from 'react-is-18/umd/react-is.production.min.js'
import recharts from 'recharts-3/umd/Recharts.js'

/** The libraries for the assistant's pages, by the file names that pages refer to, in loading order. */
export const pageLibraries: Readonly<Record<string, string>> = {
  'react.production.min.js': react,
  'react-dom.production.min.js': reactDom,
  // Recharts expects react-is as a global.
  'recharts.production.min.js': `${reactIs}\n;${recharts}`,
  'babel.min.js': babel,
  'tailwind-browser.js': tailwind,
}
