import { View } from 'react-native'

/** A view that supports style transitions, as every view does in a browser. */
export const TransitionView = View
