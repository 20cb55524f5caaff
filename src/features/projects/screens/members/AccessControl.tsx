import { LockIcon } from '@/design-system/icons/LockIcon'
import { People } from '@/design-system/icons/People'
import { SegmentedChoice } from '@/design-system/inputs/SegmentedChoice'
import { BaseText } from '@/design-system/text/BaseText'
import { Colors } from '@/design-system/theme/tokens'
import { ProjectVisibility } from '@/foundation/constants/AppConstants'
import type { TextKey } from '@/i18n/textKeys'

const { Private, Org, Specific } = ProjectVisibility

const OPTIONS = [
  { value: Private, label: 'copilot.project_visibility_private', Icon: LockIcon },
  { value: Specific, label: 'copilot.access_specific_people', Icon: People },
] as const

const CAPTIONS: Record<ProjectVisibility, TextKey> = {
  [Private]: 'copilot.project_caption_private',
  [Org]: 'copilot.project_caption_org',
  [Specific]: 'copilot.project_caption_specific',
}

type Props = { value: ProjectVisibility; disabled: boolean; onPress: (value: ProjectVisibility) => void }

/**
 * The choice of who may open the project. `Org`, the whole company, cannot be selected here, only replaced.
 */
export const AccessControl = ({ value, disabled, onPress }: Props) => (
  <>
    <SegmentedChoice options={OPTIONS} value={value} disabled={disabled} onPress={onPress} />
    <BaseText variant="body2" textColor={Colors.grey_05} multilangKey={CAPTIONS[value]} />
  </>
)
