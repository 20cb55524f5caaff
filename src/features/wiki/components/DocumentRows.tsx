import type { StyleProp, ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { type AppLanguageCode, SEPARATOR_SIZE } from '@/foundation/constants/AppConstants'
import { mapComponents } from '@/overlays/media/mapComponents'
import type { Document } from '../model/Document'
import { Article } from './Article'

export const DocumentSeparator = () => (
  <SizedBox height={SEPARATOR_SIZE.line} backgroundColor={Colors.border} marginHorizontal={Spacing.L} />
)

type RowProps = {
  document: Document
  lang: string
  onPress?: (document: Document) => void
  style?: StyleProp<ViewStyle>
}

/** One document, in one of its languages. */
export function DocumentRow({ document, lang, onPress, style }: RowProps) {
  const text = document.documentLanguages[lang as AppLanguageCode]
  return (
    <Article
      title={text?.title}
      desc={text?.highLightPlainText}
      url={document.thumbnailImg}
      style={style}
      onPress={onPress && (() => onPress(document))}
    />
  )
}

type RowsProps = Omit<RowProps, 'document'> & { documents: Document[] }

/** A few documents, one below the other. */
export const DocumentRows = ({ documents, ...row }: RowsProps) =>
  mapComponents(
    documents,
    (document) => <DocumentRow key={document.id} document={document} {...row} />,
    (index) => <DocumentSeparator key={`line ${index}`} />,
  )
