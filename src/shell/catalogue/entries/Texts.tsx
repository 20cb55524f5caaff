import { useState } from 'react'
import { View } from 'react-native'
import {
  BaseText,
  type TextFontStyle,
  type TextStatus,
  type TextVariant,
} from '@/design-system/text/BaseText'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { variantStyle } from '@/design-system/theme/tokens'
import { keyOrText } from '@/i18n/textKeys'
import type { CatalogueEntry } from '../types'

const statuses: TextStatus[] = ['normal', 'info', 'success', 'warning', 'error']
const faces: TextFontStyle[] = ['regular', 'medium', 'semi-bold', 'bold']
const long = 'A title that goes on for longer than one line of a phone can hold, whatever the language is'

function Pressed() {
  const [presses, setPresses] = useState('Press me, or press me long')
  return (
    <BaseText
      variant="body1"
      status="info"
      testID="pressed-text"
      onPress={() => setPresses('Pressed')}
      onLongPress={() => setPresses('Pressed long')}
    >
      {presses}
    </BaseText>
  )
}

export const entries: CatalogueEntry[] = [
  {
    name: 'Variants',
    render: () =>
      Object.keys(variantStyle).map((variant) => (
        <BaseText key={variant} variant={variant as TextVariant}>
          {variant} Good morning
        </BaseText>
      )),
  },
  {
    name: 'Status colours',
    render: () =>
      statuses.map((status) => (
        <BaseText key={status} variant="body1" status={status}>
          {status}
        </BaseText>
      )),
  },
  {
    name: 'Font styles',
    render: () =>
      faces.map((fontStyle) => (
        <BaseText key={fontStyle} variant="subtitle1" fontStyle={fontStyle}>
          {fontStyle} – Chào buổi sáng, 早上好, สวัสดี
        </BaseText>
      )),
  },
  {
    name: 'Translated, missing and default texts',
    render: () => (
      <View>
        <BaseText variant="body1" multilangKey="general.back" />
        <BaseText variant="body1" multilangKey={keyOrText('no.such.key')} />
        <BaseText
          variant="body1"
          multilangKey={keyOrText('no.such.key')}
          multilangOptions={{ defaultValue: 'A default' }}
        />
      </View>
    ),
  },
  {
    name: 'One and two lines at most',
    render: () => (
      <View>
        <BaseText variant="body1" numberOfLines={1}>
          {long}
        </BaseText>
        <BaseText variant="h3" numberOfLines={2}>
          {long}
        </BaseText>
      </View>
    ),
  },
  { name: 'Pressed text', render: Pressed },
  {
    name: 'Highlighted words',
    render: () => (
      <TextHighlighter text="Request #1024 was approved by Lan Anh" boldWords={['#1024', 'Lan Anh']} />
    ),
  },
]
