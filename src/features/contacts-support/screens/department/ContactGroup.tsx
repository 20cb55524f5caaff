import { Fragment, memo } from 'react'
import isEqual from 'react-fast-compare'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { SectionWithSeeAll } from '@/design-system/layout/SectionWithSeeAll'
import { BaseText } from '@/design-system/text/BaseText'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { UserOverview } from '@/features/profiles/components'
import type { DepartmentPerson } from '../../model/DepartmentProfile'

type ContactGroupProps = {
  title: string
  description: string
  listContact: DepartmentPerson[]
  onSelectContact: (person: DepartmentPerson) => void
}

/** The people with the same role in a department, such as its administrators. */
export const ContactGroup = memo(function ContactGroup(props: ContactGroupProps) {
  const { title, description, listContact, onSelectContact } = props
  return (
    <SectionWithSeeAll title={title} showSeeAllButton={false} style={sectionStyle} headerStyle={headerStyle}>
      {description ? <BaseText textColor={Colors.grey_05}>{description}</BaseText> : null}
      {listContact.map((person, index) => (
        <Fragment key={person.domain}>
          {index > 0 ? <SizedBox height={0.5} backgroundColor={Colors.grey_10} /> : null}
          <UserOverview.ContactCard contact={person} onSelectContact={onSelectContact} />
        </Fragment>
      ))}
    </SectionWithSeeAll>
  )
}, isEqual)

const sectionStyle = { paddingHorizontal: Spacing.L, paddingBottom: Spacing.XXS }
const headerStyle = { marginBottom: Spacing.XXS }
