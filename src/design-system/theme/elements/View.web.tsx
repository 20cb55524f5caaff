import { use } from 'react'
import type { ViewProps } from 'react-native'
import { View as FullView } from 'react-native-unistyles/components/native/View'
import StyleSheet from 'react-native-web/dist/exports/StyleSheet'
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext'
import { classOf } from '../fastStyleSheet'

const styles = StyleSheet.create({
  view$raw: {
    alignContent: 'flex-start',
    alignItems: 'stretch',
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    listStyle: 'none',
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    position: 'relative',
    textDecoration: 'none',
    zIndex: 0,
  },
  inline: { display: 'inline-flex' },
})
const [view] = StyleSheet([styles.view$raw])
const [viewInText] = StyleSheet([styles.view$raw, styles.inline])

const plain = new Set([
  'children',
  'style',
  'testID',
  'collapsable',
] satisfies (keyof ViewProps)[] as string[])

/**
 * Renders a view with no other props than `plain` as a bare `div`, which takes a seventh of the time. A view
 * with any other prop, even an undefined one, uses the full component: changing from one to the other would
 * remount the view's children.
 */
export function View(props: ViewProps) {
  for (const name in props) if (!plain.has(name)) return <FullView {...props} />
  const base = use(TextAncestorContext) ? viewInText : view
  return (
    <div className={`${base} ${classOf(props.style)}`} data-testid={props.testID}>
      {props.children}
    </div>
  )
}
