import { BaseText, type BaseTextProps } from '@/design-system/text/BaseText'
import { Colors } from '@/design-system/theme/tokens'
import type { ProjectVisibility } from '@/foundation/constants/AppConstants'

type Props = Pick<BaseTextProps, 'variant' | 'style' | 'numberOfLines'> & {
  visibility?: ProjectVisibility
  /** Excludes the owner. */
  memberCount: number
}

/** Who can open a project, in one line. */
export function AccessLine({ visibility, memberCount: count, variant = 'subtitle2', ...look }: Props) {
  const text = { ...look, variant, textColor: Colors.grey_05 }
  if (visibility === 'ORG') return <BaseText {...text} multilangKey="copilot.project_access_everyone" />
  return count ? (
    <BaseText {...text} multilangKey="copilot.project_access_count" multilangOptions={{ count }} />
  ) : (
    <BaseText {...text} multilangKey="copilot.project_access_only_you" />
  )
}
