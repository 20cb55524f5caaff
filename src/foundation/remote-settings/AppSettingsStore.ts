import { types } from 'mobx-state-tree'
import { withSetPropAction } from '@/foundation/state/withSetPropAction'
import { runAfterInteractions } from '@/platform/interactions'
import { remoteSettings } from '@/platform/remote-settings'

export const AppSettingsStore = types
  .model('AppSettingsStore', {})
  .volatile(() => ({ remoteConfigActivated: false }))
  .actions(withSetPropAction)
  .actions((self) => ({
    updateRemoteConfigActivate(isActivated: boolean) {
      self.remoteConfigActivated = isActivated
    },
    getRemoteConfigString: (key: string) => remoteSettings.getString(key),
    getRemoteConfigBoolean: (key: string) => remoteSettings.getBoolean(key),
  }))
  .actions((self) => ({
    afterCreate() {
      // If the request fails, the settings stay inactive until the next start. Until they are active, the app
      // checks for updates only when it returns to the foreground.
      runAfterInteractions(() => {
        remoteSettings.fetchAndActivate().then(
          () => self.updateRemoteConfigActivate(true),
          () => {},
        )
      })
    },
  }))

export const createAppSettingsStore = () => types.optional(AppSettingsStore, {})
