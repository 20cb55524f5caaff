import { SectionWithSeeAll } from '@/design-system/layout/SectionWithSeeAll'
import { BaseText } from '@/design-system/text/BaseText'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { FoldedText } from '../../components/FoldedText'

type DepartmentInfoProps = { name?: string; parentName?: string; BUName?: string; desc?: string }

export const DepartmentInfo = ({ name, parentName, BUName, desc }: DepartmentInfoProps) => (
  <SectionWithSeeAll title={name} showSeeAllButton={false} style={sectionStyle}>
    {BUName && parentName ? (
      <BaseText textColor={Colors.grey_05}>{`${BUName} / ${parentName}`}</BaseText>
    ) : null}
    {desc ? <FoldedText key={desc} text={desc} style={textStyle} /> : null}
  </SectionWithSeeAll>
)

const sectionStyle = { paddingHorizontal: Spacing.L }
const textStyle = { marginTop: Spacing.XS }
