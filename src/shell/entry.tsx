import '@/design-system/theme/styles'
import { registerRootComponent } from 'expo'
import { Root } from './Root'

registerRootComponent(Root)
