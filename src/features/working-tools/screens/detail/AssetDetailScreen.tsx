import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect, useMemo, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { MovingView } from '@/design-system/layout/MovingView'
import { type TabRoute, TabViewWithoutScroll } from '@/design-system/layout/TabViewWithoutScroll'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { pageOf } from '@/foundation/navigation/pageOf'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useRefetchOnFocus } from '@/foundation/query/useRefetchOnFocus'
import { withLocalState } from '@/foundation/state/withLocalState'
import { useLanguage } from '@/i18n/useLanguage'
import type { AttachmentRecord } from '@/overlays/attachments/AttachmentModel'
import { TextCKEditor } from '@/overlays/media/TextCKEditor'
import { IN_USE } from '../../model/AssetRecord'
import { assetQueryKeys } from '../../queries/assetQueryKeys'
import { useQueryAssetDetail } from '../../queries/useQueryAssetDetail'
import { FooterAssetDetail } from './FooterAssetDetail'
import { GeneralInfoForm } from './GeneralInfoForm'
import { HeaderAssetDetail } from './HeaderAssetDetail'
import { InvestmentForm } from './InvestmentForm'
import { SupportContactForm } from './SupportContactForm'
import { initAssetDetailState } from './useAssetDetailController'

const NO_PICTURES: AttachmentRecord[] = []

const DescriptionForm = ({ description }: { description: string }) => (
  <View style={styles.description}>
    <TextCKEditor htmlSource={description} width={deviceWidth - 2 * Spacing.L} />
  </View>
)

/** The details of one of the user's assets. */
function AssetDetail() {
  const { key, params } = useRoute<RouteProp<Pick<RouteParams, 'assetDetail'>, 'assetDetail'>>()
  const { id = '', modelId = '' } = params ?? {}
  const { record, isGone, isWaiting, isFailed, refresh } = useQueryAssetDetail(id, modelId)
  const shown = useRef(record)
  if (record) shown.current = record
  // Once a request is approved, the device is gone and the page closes. It shows the device until it has closed.
  const detail = record ?? (isGone ? shown.current : undefined)
  useEffect(() => {
    if (isGone && shown.current) pageOf(key).close()
  }, [isGone, key])
  // The pending request may have been decided while its own screen covered this one.
  useRefetchOnFocus(assetQueryKeys.detail(id).queryKey)
  const language = useLanguage()
  const hasPage = Boolean(detail?.ProductPageDescription)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the labels follow the language
  const tabs = useMemo((): TabRoute[] => {
    const general = { key: 'general', label: translate('workingTool.assetDetail.generalForm.title') }
    const investment = { key: 'investment', label: translate('workingTool.assetDetail.investForm.title') }
    const description = { key: 'description', label: translate('general.description') }
    return hasPage ? [general, investment, description] : [general, investment]
  }, [hasPage, language])

  const renderScene = ({ key }: TabRoute) => {
    if (key === 'general') {
      return (
        <GeneralInfoForm
          componentFields={detail?.ComponentField}
          manufacturer={detail?.ManufacturerName}
          productType={detail?.ResourceType}
        />
      )
    }
    if (key === 'investment') return <InvestmentForm assetInfo={detail} isLoading={!detail} />
    return detail?.Specs ? <DescriptionForm description={detail.Specs} /> : null
  }

  return (
    <ScreenRootView
      testID={TestIDs.workingTools.assetDetail.screen}
      // A loaded asset can still be read offline.
      showInternetOffScreen={!detail}
      onRefresh={refresh}
    >
      {detail || (isWaiting && id && modelId) ? (
        <>
          <ScrollView showsVerticalScrollIndicator={false} style={styles.page}>
            <MovingView>
              <HeaderAssetDetail
                assetCode={id}
                assetName={detail?.ResourceModel}
                status={detail?.status}
                thumbnails={detail?.thumbnails ?? NO_PICTURES}
              />
            </MovingView>
            <TabViewWithoutScroll bounces={false} routes={tabs} renderScene={renderScene} />
            <MovingView>
              <SupportContactForm />
            </MovingView>
          </ScrollView>
          {detail ? (
            <MovingView>
              <FooterAssetDetail
                assetId={id}
                assetModelId={modelId}
                assetStatus={detail.status || IN_USE}
                requestId={detail.requestId}
              />
            </MovingView>
          ) : null}
        </>
      ) : isFailed ? (
        <CouldNotLoad onRetry={refresh} />
      ) : (
        <ErrorView.Empty />
      )}
    </ScreenRootView>
  )
}

export default withLocalState(initAssetDetailState, AssetDetail)

const styles = StyleSheet.create({
  page: { flex: 1 },
  description: { padding: Spacing.L, backgroundColor: Colors.background },
})
