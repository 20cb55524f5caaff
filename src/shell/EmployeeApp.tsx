import { AppWrapper } from '@/platform/app-wrapper'
import { StatusBar } from '@/platform/status-bar'
import { App } from './App'
import { RootStoreProvider } from './composition/RootStoreProvider'

export const EmployeeApp = AppWrapper(() => (
  <RootStoreProvider>
    <StatusBar animated translucent backgroundColor="transparent" barStyle="dark-content" />
    <App />
  </RootStoreProvider>
))
