import Animated from 'react-native-web/dist/exports/Animated'
import FlatList from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedFlatList'

/** For the library that draws top tabs, the only one that animates a list. The rest of the app starts without lists. */
export default { ...Animated, FlatList }
