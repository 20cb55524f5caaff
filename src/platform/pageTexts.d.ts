// The bundler imports these scripts as strings.
declare module 'react-18/umd/react.production.min.js' {
  const text: string
  export default text
}
declare module 'react-dom-18/umd/react-dom.production.min.js' {
  const text: string
  export default text
}
declare module 'react-is-18/umd/react-is.production.min.js' {
  const text: string
  export default text
}
declare module 'recharts-3/umd/Recharts.js' {
  const text: string
  export default text
}
declare module '@babel/standalone/babel.min.js' {
  const text: string
  export default text
}
declare module '@tailwindcss/browser/dist/index.global.js' {
  const text: string
  export default text
}
declare module 'html-to-image/dist/html-to-image.js' {
  const text: string
  export default text
}
