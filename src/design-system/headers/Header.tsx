import { Header as NavigationHeader } from '@react-navigation/elements'
import { type ComponentProps, memo } from 'react'
import isEqual from 'react-fast-compare'
import { translate } from '@/design-system/text/translate'
import { goBack } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { HeaderLeft } from './HeaderLeft'
import { HeaderRight } from './HeaderRight'
import { headerWithoutLine, plainHeader, titleStyles } from './headerStyles'
import type { HeaderOptions } from './headerTypes'

type HeaderProps = HeaderOptions &
  Omit<ComponentProps<typeof NavigationHeader>, keyof HeaderOptions> & { headerBackTestID?: string }

/** Header for a screen that renders it as part of its own content, not through the navigator. */
export const Header = memo(function Header({ headerBackTestID, ...props }: HeaderProps) {
  useLanguage()
  const { txTitle, txTitleOption, title = '', headerTitleAlign = 'center', hasBorderBottom = false } = props
  const parts = { ...props, headerTitleAlign }
  return (
    <NavigationHeader
      {...props}
      headerTitleAlign={headerTitleAlign}
      headerTitleStyle={titleStyles[headerTitleAlign]}
      headerStyle={hasBorderBottom ? plainHeader : headerWithoutLine}
      headerShadowVisible={hasBorderBottom}
      title={txTitle ? translate(txTitle, txTitleOption) : title}
      headerLeft={
        props.headerLeft ??
        (() => <HeaderLeft {...parts} testID={headerBackTestID} onPress={props.onPress ?? goBack} />)
      }
      headerRight={props.headerRight ?? (() => <HeaderRight {...parts} />)}
    />
  )
}, isEqual)
