import type { PressOnRelease } from './pressOnReleaseTypes'

/** Here the release of a button is its press. */
export const pressOnRelease: PressOnRelease = (press) => ({ onPress: press })
