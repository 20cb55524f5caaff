import { memo, useCallback } from 'react'
import { images } from '@/design-system/assets/images'
import { Button } from '@/design-system/buttons/Button'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { translate } from '@/design-system/text/translate'
import { Colors } from '@/design-system/theme/tokens'
import type { ServerGroup } from '@/features/groups-events'
import { push } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'

type Props = { data: Pick<ServerGroup, 'groupId' | 'name' | 'avatar' | 'totalMember'> }

export const GlobalSearchGroupItem = memo(function GlobalSearchGroupItem({ data }: Props) {
  const { groupId, name = '', avatar, totalMember = 0 } = data
  useLanguage()
  const Avatar = useCallback(
    () => <UserAvatar source={{ uri: avatar }} localDefaultImage={images.orvexSloganIcon} size={48} />,
    [avatar],
  )
  return (
    <Button.Shortcut
      Leading={Avatar}
      title={name}
      subTitle={translate('orvex.group.numberMember', { count: totalMember })}
      background={Colors.white_01}
      onPress={() => push('groupDetail', { id: groupId })}
    />
  )
})
