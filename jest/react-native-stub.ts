// The parts of React Native that logic modules use on plain Node. Components are tested in .test.tsx files.

const subscription = { remove: () => {} }
const size = { width: 375, height: 812, scale: 1, fontScale: 1 }

export const Platform = {
  OS: 'web' as const,
  Version: 0,
  select: (choices: Record<string, unknown>) => choices.web ?? choices.default,
}
export const Dimensions = { get: () => size, addEventListener: () => subscription }
export const PixelRatio = {
  get: () => 1,
  getFontScale: () => 1,
  roundToNearestPixel: (value: number) => value,
}
export const AppState = { currentState: 'active', addEventListener: () => subscription }
export const Keyboard = { dismiss: () => {}, addListener: () => subscription }
export const BackHandler = { addEventListener: () => subscription }
export const Linking = {
  openURL: async () => {},
  getInitialURL: async () => null,
  addEventListener: () => subscription,
}
export const I18nManager = { isRTL: false }
export const StyleSheet = {
  create: <T>(styles: T) => styles,
  flatten: <T>(style: T) => style,
  hairlineWidth: 1,
  absoluteFill: {},
}
