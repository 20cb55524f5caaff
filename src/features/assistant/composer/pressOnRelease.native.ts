import type { PressOnRelease } from './pressOnReleaseTypes'

/** Phones already report a press on release. */
export const pressOnRelease: PressOnRelease = (press) => ({ onPress: press })
