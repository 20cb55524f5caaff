import { types } from 'mobx-state-tree'
import { createMutation } from 'mst-query'
import type { Envelope } from '../api/serverRecords'
import { type PictureKind, UserFeaturesApi_V1 } from '../api/UserFeaturesApi_V1'
import { UserServices } from '../services/UserServices'

type Upload = { type: PictureKind; mime: string; filePath: string; fileName?: string }

// A second call would cut off the first one's answer. In one scope they run one after another.
const scope = { id: 'avatar-and-cover' }

export const UpdateAvatarCoverMutation = createMutation('UpdateAvatarCoverMutation', {
  data: types.frozen<Envelope<{ big?: string }[]>>(),
  request: types.frozen<Upload>(),
  scope,
  endpoint: async ({ request: { filePath, fileName = 'AvatarAndCover', type } }) => {
    const file = { uri: filePath, name: fileName, type: 'multipart/form-data' }
    return (await UserFeaturesApi_V1.uploadAvatarAndCover(file, type)).data
  },
})

const removals = { Avatar: UserServices.removeAvatar, Cover: UserServices.removeCover }

export const RemoveAvatarCoverMutation = createMutation('RemoveAvatarCoverMutation', {
  data: types.boolean,
  request: types.frozen<PictureKind>(),
  scope,
  endpoint: async ({ request }) => {
    if (!(await removals[request]())) throw new Error('The picture was not removed')
    return true
  },
})
