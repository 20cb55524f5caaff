import { memo, useMemo } from 'react'
import { View } from 'react-native'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { layoutHtml, type TextPress } from '@/design-system/rich-text/layoutHtml'
import { parseHtml } from '@/design-system/rich-text/parseHtml'
import { RichBlocks } from '@/design-system/rich-text/RichBlocks'
import { RichFrame } from '@/design-system/rich-text/RichFrame'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, variantStyle } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { sendEmail } from '@/foundation/helpers/native/contactActions'
import { isEmail, isUrl } from '@/foundation/helpers/native/plainText'
import { openLink } from '@/foundation/navigation/openLink'
import { showMedia } from '../hosts/calls'

export type TextCKEditorProps = {
  /** As the editor of the server's pages writes it. */
  htmlSource?: string | null
  width?: number
  /** Receives pressed web addresses instead of the app's own link opener. */
  onPressLink?: (url: string) => void
}

const openImage = (src: string) => showMedia([{ path: src, type: 'image', id: src }])

function Document(props: TextCKEditorProps) {
  const { htmlSource, width = deviceWidth, onPressLink = openLink } = props
  const blocks = useMemo(
    () => layoutHtml(parseHtml(htmlSource ?? ''), { hasFrames: true, ignoredTags: ['oembed'] }),
    [htmlSource],
  )

  const follow = (href: string) => {
    if (isUrl(href)) onPressLink(href)
    else if (isEmail(href)) sendEmail(href)
  }
  const press = (pressed: TextPress) => {
    if (pressed.kind === 'link') follow(pressed.href)
  }
  return (
    <View>
      <RichBlocks
        blocks={blocks}
        style={variantStyle.body1}
        linkStyle={styles.link}
        onPress={press}
        width={Math.min(width, deviceWidth)}
        onPressImage={openImage}
        renderFrame={(block, room) => <RichFrame block={block} width={room} onLink={follow} />}
      />
    </View>
  )
}

/** A document written in the server's rich-text editor. */
export const TextCKEditor = memo(function TextCKEditor(props: TextCKEditorProps) {
  return (
    <FailureBoundary of={props.htmlSource}>
      <Document {...props} />
    </FailureBoundary>
  )
})

const styles = StyleSheet.create({
  link: {
    color: Colors.primary,
    textDecorationLine: 'underline',
    textDecorationColor: Colors.primary,
  },
})
