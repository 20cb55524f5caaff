import { InitialAvatar } from '@/design-system/layout/InitialAvatar'
import type { McpConnection } from '../model/records'
import { isPictureAddress } from './connectorGroups'

/** The connector's picture, or its first letter. */
export const ConnectionAvatar = ({ connection: { code, icon, name } }: { connection: McpConnection }) => (
  <InitialAvatar
    size={40}
    name={name}
    avatar={isPictureAddress(icon) ? icon : undefined}
    colorSource={code}
  />
)
