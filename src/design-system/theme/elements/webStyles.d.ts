declare module 'react-native-web/dist/exports/StyleSheet' {
  /**
   * Returns the class names for a list of styles. A style whose name ends in "$raw" has the lowest
   * precedence.
   */
  const StyleSheet: {
    (styles: unknown[]): [className: string, inlineStyle?: object]
    create<Styles extends object>(styles: Styles): Styles
  }
  export default StyleSheet
}

declare module 'react-native-web/dist/exports/Text/TextAncestorContext' {
  import type { Context } from 'react'

  const TextAncestorContext: Context<boolean>
  export default TextAncestorContext
}

declare module 'react-native-web/dist/exports/View' {
  export { View as default } from 'react-native'
}

declare module 'react-native-unistyles/components/native/View' {
  export { View } from 'react-native'
}

declare module 'react-native-unistyles/components/native/Text' {
  export { Text } from 'react-native'
}
