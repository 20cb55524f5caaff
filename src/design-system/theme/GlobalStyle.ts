import { absoluteFill } from './absoluteFill'
import { StyleSheet } from './styles'
import { Colors } from './tokens'

/** Layout styles that every screen shares. */
export const GlobalStyle = StyleSheet.create({
  absoluteFullFit: absoluteFill,
  alignContentCenter: { alignContent: 'center' },
  alignItemCenter: { alignItems: 'center' },
  bottomBorder: { borderBottomWidth: 0.5, borderBottomColor: Colors.grey_10 },
  centerItem: { alignItems: 'center', justifyContent: 'center' },
  centerRowItem: { flexDirection: 'row', alignItems: 'center' },
  column: { flexDirection: 'column' },
  crossAxisStart: { alignItems: 'flex-start' },
  flex: { flex: 1 },
  flexAlignCenter: { flex: 1, alignItems: 'center' },
  flexGrow: { flexGrow: 1 },
  flexJustifyCenter: { flex: 1, justifyContent: 'center' },
  fullHeight: { height: '100%' },
  fullWidth: { width: '100%' },
  justifyCenter: { justifyContent: 'center' },
  lottieDefault: { width: 100, height: 100 },
  mainAxisStart: { justifyContent: 'flex-start' },
  row: { flexDirection: 'row' },
  spaceBetween: { justifyContent: 'space-between' },
  textCenter: { textAlign: 'center' },
  topBorder: { borderTopWidth: 0.5, borderTopColor: Colors.grey_10 },
})
