import { Platform } from 'react-native'
import * as contactActions from '@/foundation/helpers/contactActions'
import * as figures from '@/foundation/helpers/figures'
import * as phoneNumbers from '@/foundation/helpers/phoneNumbers'
import * as plainText from '@/foundation/helpers/plainText'
import * as richText from '@/foundation/helpers/richText'
import * as eventTimes from './eventTimes'
import * as multilingual from './multilingual'

/** The stateless operations that every feature shares; each topic has its own file. */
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
