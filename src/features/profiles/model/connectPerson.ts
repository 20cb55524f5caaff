import { currentSession } from '@/foundation/state/session'
import { showActionSheet, showSnackBar } from '@/overlays/hosts/calls'
import { UserServices } from '../services/UserServices'

type Person = { userId: string; displayName: string }

const messages = {
  connect: { done: 'profile.userWall.messageConnected', failed: 'profile.message.connectFailed' },
  disconnect: { done: 'profile.userWall.messageDisconnect', failed: 'profile.message.disconnectFailed' },
} as const

/** Connects to a person (`status` true) or disconnects, shows the result and returns whether it succeeded. */
export async function connectPerson({ userId, displayName }: Person, status: boolean): Promise<boolean> {
  const { done, failed } = messages[status ? 'connect' : 'disconnect']
  const session = currentSession()
  const isDone = await UserServices.connectUserSocial({ targetUserId: userId, status })
  if (session === currentSession())
    showSnackBar({ txMessage: isDone ? done : failed, tOptions: { displayName } })
  return isDone
}

/** Asks for confirmation before disconnecting, but not before connecting. */
export function confirmDisconnect({ displayName }: Person, isConnected: boolean, change: () => void) {
  if (!isConnected) return change()
  showActionSheet({
    txMessage: 'profile.message.disconnectUser',
    tOptionMessage: { displayName },
    txLabelConfirm: 'general.yes',
    onConfirm: change,
  })
}
