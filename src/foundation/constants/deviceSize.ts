import { Dimensions } from 'react-native'

// Read once: sizes are laid out for the window the app started in.
const { width, height } = Dimensions.get('window')

export const deviceWidth = width
export const deviceHeight = height
