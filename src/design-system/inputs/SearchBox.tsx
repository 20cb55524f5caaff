import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { translate } from '@/design-system/text/translate'
import { Colors, Radius } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { TextInput, type TextInputProps } from './TextInput'

type Props = Omit<TextInputProps, 'placeholder'> & { txPlaceholder: TextKey }

/** Search field above a list. */
export function SearchBox({ txPlaceholder, ...rest }: Props) {
  useLanguage()
  return (
    <TextInput
      placeholder={translate(txPlaceholder)}
      accessibilityLabel={translate(txPlaceholder)}
      prefix={<SearchIcon width={16} color={Colors.grey_05} />}
      showBtnClearText={false}
      borderRadius={Radius.S}
      returnKeyType="search"
      autoCorrect={false}
      {...rest}
    />
  )
}
