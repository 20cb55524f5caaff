import { observer } from 'mobx-react-lite'
import { Button } from '@/design-system/buttons/Button'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { SectionInfo, type SectionInfoRow } from '@/design-system/layout/SectionInfo'
import { translate } from '@/design-system/text/translate'
import { isGiven } from '@/foundation/helpers/contactActions'
import { samePhoneNumber } from '@/foundation/helpers/phoneNumbers'
import { useLanguage } from '@/i18n/useLanguage'
import { copyText } from '@/overlays/hosts/copyText'
import { ChevronTrailing } from '../../components/ChevronTrailing'
import { useUserDetailController } from './useUserDetailController'

const NOTHING = 'N/A'

const phoneRow = (phone?: string): SectionInfoRow => ({
  txTitle: 'profile.phoneNumber',
  content: phone || NOTHING,
  suffixIcon: phone ? (
    <Button.Icon
      icon="CopyOrangeIcon"
      iconSize="XXL"
      accessibilityLabel={translate('general.copy')}
      onPress={() => copyText(phone)}
    />
  ) : undefined,
})

/** The person's line manager, business unit, office and phone numbers. */
export const InfoUserDetail = observer(function InfoUserDetail({
  isShowSkeleton,
}: {
  isShowSkeleton: boolean
}) {
  useLanguage()
  const { profile, onGoToLineManager } = useUserDetailController()
  if (!profile) {
    return isShowSkeleton ? (
      <Skeleton.List amount={2} separatorSize="normal" template={<Skeleton.InfoSection />} />
    ) : null
  }
  const { lineManagerName, lineManagerDomain, domain, divCode, office } = profile
  const phone = isGiven(profile.phone) ? profile.phone : undefined
  const quibo = isGiven(profile.quibo) ? profile.quibo : undefined
  const hasManager = isGiven(lineManagerDomain) && lineManagerDomain !== domain
  return (
    <>
      <SectionInfo
        dataInfo={{
          txTitle: 'profile.currentPosition',
          data: [
            {
              txTitle: 'profile.lineManager',
              content: lineManagerName || NOTHING,
              ...(hasManager && { onPress: onGoToLineManager, suffixIcon: <ChevronTrailing /> }),
            },
            { txTitle: 'profile.businessUnit', content: divCode?.replace('NULL', '') || NOTHING },
            { txTitle: 'profile.office', content: office || NOTHING },
          ],
        }}
      />
      {phone || quibo ? (
        <SectionInfo
          dataInfo={{
            txTitle: 'profile.personalContact',
            data: [
              phoneRow(phone),
              {
                txTitle: 'profile.quiboNumber',
                content: samePhoneNumber(phone, quibo) ? translate('profile.sameAsPhone') : quibo || NOTHING,
              },
            ],
          }}
        />
      ) : null}
    </>
  )
})
