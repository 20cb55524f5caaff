declare module 'react-native-web/dist/exports/View' {
  export { View as default } from 'react-native'
}
