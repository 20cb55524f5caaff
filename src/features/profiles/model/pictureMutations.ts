import { types } from 'mobx-state-tree'
import { createMutation } from 'mst-query'
import { type PictureKind, UserFeaturesApi_V1 } from '../api/UserFeaturesApi_V1'
import { UserServices } from '../services/UserServices'

type Upload = { type: PictureKind; mime: string; filePath: string; fileName?: string }

// A second call would abort a pending one. Mutations with the same scope run one after another instead.
const scope = { id: 'avatar-and-cover' }

export const UpdateAvatarCoverMutation = createMutation('UpdateAvatarCoverMutation', {
  data: types.string,
  request: types.frozen<Upload>(),
  scope,
  endpoint: async ({ request: { filePath, fileName = 'AvatarAndCover', type } }) => {
    const file = { uri: filePath, name: fileName, type: 'multipart/form-data' }
    const { data: answer } = await UserFeaturesApi_V1.uploadAvatarAndCover(file, type)
    const picture = answer.data?.[0]?.big
    if (!picture) throw new Error('The picture was not kept')
    return picture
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
