import { ScrollView, View } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { CoverAndBannerImage, HeaderUserDetailSke } from '@/features/profiles/components'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useScreenFrameStable } from '@/foundation/hooks/useScreenFrameStable'
import { useLanguage } from '@/i18n/useLanguage'
import { HorizontalContactBar } from '../../components/HorizontalContactBar'
import { useGetSupportService } from '../../queries/useGetSupportService'
import { DescriptionText } from './DescriptionText'
import { SupportServiceDetailBody } from './SupportServiceDetailBody'

type Props = {
  route: { params?: { contactId?: string } }
  navigation: Parameters<typeof useScreenFrameStable>[0]
}

/** The page of one support service. */
export default function SupportServiceDetail({ route, navigation }: Props) {
  const isStable = useScreenFrameStable(navigation)
  const {
    record: service,
    isGone,
    isFailed,
    refresh,
  } = useGetSupportService(isStable ? (route.params?.contactId ?? '') : '')
  const language = useLanguage() as AppLanguageCode
  const { bottom } = useCustomInset()

  if (!service) {
    if (isGone) return <ErrorView.Empty testID={TestIDs.contactDetail.screen} />
    if (isFailed) return <CouldNotLoad testID={TestIDs.contactDetail.screen} onRetry={refresh} />
    return <HeaderUserDetailSke />
  }
  const content = service.multilangContent[language]
  return (
    <ScreenRootView transparentBackground onRefresh={refresh}>
      <ScrollView
        testID={TestIDs.contactDetail.screen}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <View style={styles.head}>
          <CoverAndBannerImage
            isAvatarOverflow
            allowEdit={false}
            avatarDirection="left"
            avatar={service.avatar}
            coverPhoto={service.imageCover}
          />
          <View style={styles.texts}>
            <BaseText variant="h3" fontStyle="medium">
              {content.displayName}
            </BaseText>
            <DescriptionText description={content.description} />
          </View>
          <HorizontalContactBar
            contact={{ ...service, displayName: content.displayName }}
            hasMargin={false}
            hasProfile={false}
          />
        </View>
        <SupportServiceDetailBody
          content={content}
          email={service.email}
          phone={service.phone}
          offices={service.officeNames ?? []}
          manager={service.manager}
          supportMembers={service.supportMembers}
        />
      </ScrollView>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  head: { paddingBottom: Spacing.L, backgroundColor: Colors.white_01 },
  texts: { gap: Spacing.XXS, marginTop: 40, marginBottom: Spacing.L, paddingHorizontal: Spacing.L },
})
