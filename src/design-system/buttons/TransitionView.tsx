import { View } from 'react-native'

/** A view whose style transitions run off the script thread: the browser does that with any view. */
export const TransitionView = View
