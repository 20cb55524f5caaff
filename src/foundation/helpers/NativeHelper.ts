import { Platform } from 'react-native'
import * as contactActions from './native/contactActions'
import * as eventTimes from './native/eventTimes'
import * as figures from './native/figures'
import * as multilingual from './native/multilingual'
import * as phoneNumbers from './native/phoneNumbers'
import * as plainText from './native/plainText'
import * as richText from './native/richText'

/** The stateless operations that every feature shares; each topic has its own file in `native/`. */
export const NativeHelper = {
  ...contactActions,
  ...phoneNumbers,
  ...plainText,
  ...richText,
  ...eventTimes,
  ...figures,
  ...multilingual,

  /** The major version of iOS; 0 elsewhere. */
  getBaseIOSVersion: () => (Platform.OS === 'ios' ? Number.parseInt(String(Platform.Version), 10) : 0),
}
