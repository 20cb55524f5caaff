/** For horizontal scrolling inside swipeable tabs. */
export { ScrollView as SidewaysScrollView } from 'react-native'
