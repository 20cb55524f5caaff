import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { SectionWithSeeAll } from '@/design-system/layout/SectionWithSeeAll'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { FoldedText } from '../../components/FoldedText'
import type { SupportPerson, SupportServiceContent } from '../../model/SupportService'
import { ServiceInfo } from './ServiceInfo'
import { ServiceRepresentative } from './ServiceRepresentative'

type Props = {
  /** In the app language. */
  content?: SupportServiceContent
  email?: string | null
  phone?: string | null
  offices: string[]
  manager?: SupportPerson[]
  supportMembers?: SupportPerson[]
}

/** The sections below the header of the support service screen. */
export const SupportServiceDetailBody = observer(function SupportServiceDetailBody(props: Props) {
  const { about, availabilities } = props.content ?? {}
  // Administrators may have left empty entries, which are skipped.
  const times = Array.isArray(availabilities) ? availabilities.filter(Boolean) : []
  const isKnown = Boolean(useStores().userStore.selfDomain)
  return (
    <View style={styles.body}>
      {about ? (
        <SectionWithSeeAll title="profile.about" showSeeAllButton={false} style={styles.section}>
          <FoldedText text={about} />
        </SectionWithSeeAll>
      ) : null}
      {times.length ? (
        <SectionWithSeeAll title="profile.supportTime" showSeeAllButton={false} style={styles.section}>
          {times.map(({ dateSupport, time, disable }, index) =>
            disable ? null : (
              <BaseText key={index} variant="subtitle2">
                {[dateSupport, time].filter(Boolean).join(', ')}
              </BaseText>
            ),
          )}
        </SectionWithSeeAll>
      ) : null}
      <ServiceInfo phone={props.phone} email={props.email} offices={props.offices} />
      {isKnown ? (
        <>
          <ServiceRepresentative title="profile.manager" data={props.manager} />
          <ServiceRepresentative title="profile.supportMember" data={props.supportMembers} />
        </>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  body: { gap: Spacing.XS, marginTop: Spacing.XS },
  section: { paddingHorizontal: Spacing.L },
})
