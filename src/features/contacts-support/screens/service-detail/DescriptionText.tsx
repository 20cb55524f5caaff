import { translate } from '@/design-system/text/translate'
import { Colors } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import { FoldedText } from '../../components/FoldedText'

/**
 * The description of a service, or the company's slogan if it is missing. An empty description stays empty.
 */
export function DescriptionText({ description }: { description?: string | null }) {
  const language = useLanguage()
  return <FoldedText key={language} text={description ?? translate('general.slogan')} style={style} />
}

const style = { color: Colors.grey_05, lineHeight: 20 }
