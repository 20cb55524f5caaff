// A page that loads the app's libraries and shows nothing. `start.mjs` compares the app's start with it.
import '@lukemorales/query-key-factory'
import '@react-navigation/bottom-tabs'
import '@react-navigation/native'
import '@react-navigation/stack'
import '@tanstack/react-query'
import 'axios'
import 'dayjs'
import 'expo-asset'
import 'expo-image'
import 'i18next'
import 'mobx-react-lite'
import 'mobx-state-tree'
import 'mst-query'
import 'react-fast-compare'
import 'react-i18next/initReactI18next'
import 'react-native-safe-area-context'
import 'react-native-screens'
// biome-ignore lint/style/noRestrictedImports: the library alone, without the app's theme
import 'react-native-unistyles'
import { registerRootComponent } from 'expo'
import { View } from 'react-native'

registerRootComponent(() => <View testID="empty-page" />)
