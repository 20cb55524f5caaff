import type { StackNavigationOptions } from '@react-navigation/stack'
import { Colors } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { device } from '@/platform/device'
import { HeaderLeft } from './HeaderLeft'
import { HeaderRight } from './HeaderRight'
import { HeaderTitle } from './HeaderTitle'
import { headerWithoutLine, plainHeader, titleStyles } from './headerStyles'
import type { HeaderOptions } from './headerTypes'

export type ScreenOptions = HeaderOptions & Omit<StackNavigationOptions, keyof HeaderOptions>

// Phones use the default transition of their system. A browser shows no transition unless one is set.
const defaultAnimation = (isModal: boolean) => {
  if (device.os !== 'web') return 'default'
  return isModal ? 'slide_from_bottom' : 'slide_from_right'
}

/** Options of a stack screen: header, background and transition. Use this function for every stack screen. */
export function screenOptions(options: ScreenOptions = {}): StackNavigationOptions {
  const { headerTitleAlign = 'center', txTitle, txTitleOption, hasBorderBottom = false, headerLeft } = options
  const isModal = options.presentation === 'modal'
  const parts = { ...options, headerTitleAlign }
  return {
    animation: defaultAnimation(isModal),
    // Without a value, phones would show each screen above a modal one as modal, too.
    presentation: 'card',
    ...options,
    // Without a title the navigator would show the route's name.
    title: (!options.hideTitle && options.title) || '',
    headerTitleAlign,
    // By default, iPhones reserve space for the title of the previous screen, and so cut off long titles.
    headerBackButtonDisplayMode: 'minimal',
    headerTitleStyle: titleStyles[headerTitleAlign],
    headerTitle: (props) => <HeaderTitle {...props} tx={txTitle} txOption={txTitleOption} />,
    headerStyle: hasBorderBottom ? plainHeader : headerWithoutLine,
    headerShadowVisible: hasBorderBottom,
    headerMode: isModal ? 'screen' : (options.headerMode ?? 'float'),
    headerLeft: headerLeft ?? (() => <HeaderLeft {...parts} testID={TestIDs.headerBack} />),
    headerRight: () => <HeaderRight {...parts} />,
    // Without a height of its own a card grows with its content, and lists draw all their rows.
    cardStyle: { flex: 1, backgroundColor: Colors.white_04 },
  }
}
