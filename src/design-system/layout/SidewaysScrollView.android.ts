/** On Android, the pager takes quick swipes away from React Native's own `ScrollView` and changes the tab. */
export { ScrollView as SidewaysScrollView } from 'react-native-gesture-handler'
