import { use } from 'react'
import type { TextProps } from 'react-native'
import { Text as FullText } from 'react-native-unistyles/components/native/Text'
import StyleSheet from 'react-native-web/dist/exports/StyleSheet'
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext'
import { classOf } from '../fastStyleSheet'

const text = {
  backgroundColor: 'transparent',
  border: '0 solid black',
  boxSizing: 'border-box',
  color: 'black',
  display: 'inline',
  font: '14px System',
  listStyle: 'none',
  margin: 0,
  padding: 0,
  position: 'relative',
  textAlign: 'start',
  textDecoration: 'none',
  whiteSpace: 'pre-wrap',
  wordWrap: 'break-word',
}
const styles = StyleSheet.create({
  text$raw: text,
  textHasAncestor$raw: {
    ...text,
    color: 'inherit',
    font: 'inherit',
    textAlign: 'inherit',
    whiteSpace: 'inherit',
  },
  oneLine: {
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
    wordWrap: 'normal',
  },
  severalLines: {
    display: '-webkit-box',
    maxWidth: '100%',
    overflow: 'clip',
    textOverflow: 'ellipsis',
    WebkitBoxOrient: 'vertical',
  },
})
const looks = [styles.text$raw, styles.textHasAncestor$raw].map((base) => ({
  free: StyleSheet([base])[0],
  oneLine: StyleSheet([base, styles.oneLine])[0],
  severalLines: StyleSheet([base, styles.severalLines])[0],
}))

const plain = new Set(['children', 'style', 'numberOfLines', 'testID', 'allowFontScaling'])

const isWritten = (child: unknown) => typeof child !== 'object' || child === null

/**
 * Renders a text with only strings as children and no other props than `plain` as a bare element, which is
 * faster. Any other text uses the full component.
 */
export function Text(props: TextProps) {
  for (const name in props) {
    if (!plain.has(name) && props[name as keyof TextProps] !== undefined) return <FullText {...props} />
  }
  const { children, numberOfLines: lines } = props
  if (!(Array.isArray(children) ? children.every(isWritten) : isWritten(children))) {
    return <FullText {...props} />
  }
  const isInText = use(TextAncestorContext)
  const look = looks[isInText ? 1 : 0]
  const Element = isInText ? 'span' : 'div'
  return (
    <Element
      dir={isInText ? undefined : 'auto'}
      className={`${lines ? (lines === 1 ? look.oneLine : look.severalLines) : look.free} ${classOf(props.style)}`}
      style={lines && lines > 1 ? { WebkitLineClamp: lines } : undefined}
      data-testid={props.testID}
    >
      {children}
    </Element>
  )
}
