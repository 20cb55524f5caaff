import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChainLinkIcon } from '@/design-system/icons/ChainLinkIcon'
import { CloseOutlinedIcon } from '@/design-system/icons/CloseOutlinedIcon'
import { CopyIcon } from '@/design-system/icons/CopyIcon'
import { LockIcon } from '@/design-system/icons/LockIcon'
import { People } from '@/design-system/icons/People'
import { Public } from '@/design-system/icons/Public'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { SegmentedChoice } from '@/design-system/inputs/SegmentedChoice'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { ArtifactVisibility } from '@/foundation/constants/AppConstants'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { KeyboardAwareSheetLayout } from '@/overlays/sheets/KeyboardAwareSheetLayout'
import { share as system } from '@/platform/share'
import { GranteePickerSheet } from '../components/sharing/GranteePickerSheet'
import type { ArtifactShareSheetProps } from '../components/sharing/shareTypes'
import { VersionRow } from '../components/sharing/VersionRow'
import { useArtifactSharing } from '../hooks/useArtifactSharing'

type Sharing = ReturnType<typeof useArtifactSharing>

const ACCESS = [
  { value: ArtifactVisibility.Organization, label: 'copilot.access_organization', Icon: Public },
  { value: ArtifactVisibility.Specific, label: 'copilot.access_specific_people', Icon: People },
] as const

/** Creates a link to an artifact file, and sets who may open it and at which version. */
export function ArtifactShareSheet(
  props: ArtifactShareSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { title, maxHeightAnimated } = props
  const { bottom } = useCustomInset()
  const sharing = useArtifactSharing(props)
  const header = (
    <View style={styles.header}>
      <View style={styles.titles}>
        <BaseText variant="h4" fontStyle="bold" multilangKey="copilot.share_artifact" />
        {title ? (
          <BaseText variant="subtitle2" textColor={Colors.grey_05} numberOfLines={1}>
            {title}
          </BaseText>
        ) : null}
      </View>
      <Touchable hitSlop={12} accessibilityLabel={translate('general.close')} onPress={hideBottomSheet}>
        <CloseOutlinedIcon width={20} />
      </Touchable>
    </View>
  )
  return (
    <KeyboardAwareSheetLayout
      maxHeightAnimated={maxHeightAnimated}
      header={header}
      bodyStyle={[styles.body, { paddingBottom: bottom }]}
    >
      {sharing.share?.shareId ? <Shared {...props} {...sharing} /> : <Unshared {...sharing} />}
    </KeyboardAwareSheetLayout>
  )
}

const Link = () => <ChainLinkIcon width={16} height={16} color={Colors.white_01} />

const Unshared = ({ createLink, isCreating }: Sharing) => (
  <>
    <View style={styles.status}>
      <LockIcon width={20} height={20} color={Colors.black_03} />
      <View style={styles.fill}>
        <BaseText variant="subtitle2" fontStyle="semi-bold" multilangKey="copilot.unshared" />
        <BaseText textColor={Colors.grey_05} multilangKey="copilot.only_you_have_access" />
      </View>
    </View>
    <View style={styles.button}>
      <Button
        multilangLabel="copilot.share_and_copy_link"
        Leading={Link}
        disabled={isCreating}
        onPress={createLink}
      />
    </View>
  </>
)

function Shared(props: ArtifactShareSheetProps & Sharing) {
  const { conversationId, path, title, share, link, visibility, people, isChanging, isStopping } = props
  const [isPicking, setIsPicking] = useState(false)
  const isSpecific = visibility === ArtifactVisibility.Specific
  const pass = () => {
    if (link) system.shareText({ title, url: link }).catch(() => undefined)
  }
  return (
    <>
      <View style={styles.link}>
        <Public width={18} height={18} color={Colors.grey_05} />
        <BaseText variant="subtitle2" numberOfLines={1} style={styles.fill}>
          {link}
        </BaseText>
        <Touchable hitSlop={10} accessibilityLabel={translate('general.copy')} onPress={props.copyLink}>
          <CopyIcon width={18} height={18} color={Colors.black_03} />
        </Touchable>
      </View>
      <View style={styles.button}>
        <Button multilangLabel="orvex.post.share" onPress={pass} />
      </View>

      <BaseText
        variant="subtitle2"
        fontStyle="semi-bold"
        multilangKey="copilot.who_has_access"
        style={styles.side}
      />
      <View style={styles.side}>
        <SegmentedChoice options={ACCESS} value={visibility} onPress={props.chooseVisibility} />
      </View>
      <BaseText
        textColor={Colors.grey_05}
        multilangKey={isSpecific ? 'copilot.access_specific_caption' : 'copilot.access_org_caption'}
        style={styles.side}
      />
      {isSpecific ? (
        <>
          <Touchable
            testID="artifact-grantees"
            style={styles.people}
            disabled={isChanging}
            onPress={() => setIsPicking(true)}
          >
            <SearchIcon width={16} height={16} color={Colors.grey_05} />
            <BaseText
              variant="subtitle2"
              numberOfLines={1}
              textColor={people.length ? undefined : AppTheme.character_placeholder}
              multilangKey={
                people.length ? 'copilot.grantees_selected_count' : 'copilot.search_employee_placeholder'
              }
              multilangOptions={{ count: people.length }}
              style={styles.fill}
            />
          </Touchable>
          {people.length ? null : (
            <BaseText
              textColor={AppTheme.orange_11}
              multilangKey="copilot.add_specific_people_hint"
              style={styles.side}
            />
          )}
        </>
      ) : null}

      <View style={styles.line} />
      <VersionRow
        conversationId={conversationId}
        path={path}
        version={share?.version ?? null}
        onChoose={props.chooseVersion}
      />
      <Button.Text
        multilangLabel="copilot.stop_sharing"
        labelStyle={{ color: AppTheme.character_danger }}
        disabled={isStopping}
        style={styles.stop}
        onPress={props.stopSharing}
      />
      <GranteePickerSheet
        visible={isPicking}
        initialGrantees={people}
        onClose={() => setIsPicking(false)}
        onApply={props.applyPeople}
      />
    </>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    paddingHorizontal: Spacing.L,
    paddingBottom: Spacing.M,
  },
  titles: { flex: 1 },
  body: { gap: Spacing.M },
  fill: { flex: 1 },
  side: { paddingHorizontal: Spacing.L },
  status: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, paddingHorizontal: Spacing.L },
  // Buttons fill their row.
  button: { flexDirection: 'row', paddingHorizontal: Spacing.L },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    marginHorizontal: Spacing.L,
    padding: Spacing.M,
    borderRadius: Radius.S,
    backgroundColor: AppTheme.neutral_3,
  },
  people: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    marginHorizontal: Spacing.L,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.S,
  },
  line: { height: 1, marginHorizontal: Spacing.L, backgroundColor: AppTheme.neutral_4 },
  stop: { alignItems: 'center', paddingVertical: Spacing.S },
})
