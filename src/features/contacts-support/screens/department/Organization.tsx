import { Fragment, useState } from 'react'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { ChevronUp } from '@/design-system/icons/ChevronUp'
import { SectionWithSeeAll } from '@/design-system/layout/SectionWithSeeAll'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { UserOverview } from '@/features/profiles/components'
import { useStores } from '@/foundation/state/useStores'
import type { DepartmentPerson } from '../../model/DepartmentProfile'

type OrganizationProps = {
  data: DepartmentPerson[]
  /** The highlighted person. */
  currentProfile?: { domain: string } | null
  onSelectContact: (person: DepartmentPerson) => void
  onPressProfile: (domain: string) => void
}

/** The number of people shown before the user presses "See more". */
const FEW = 5

/** A reporting line, from the manager down. */
export function Organization({ data, currentProfile, onSelectContact, onPressProfile }: OrganizationProps) {
  const { primary } = useTheme()
  const { selfDomain } = useStores().userStore
  const [opened, setOpened] = useState<DepartmentPerson[]>()
  // A new reporting line starts collapsed.
  const isOpen = opened === data
  const chosen = data.findIndex(({ domain }) => domain === currentProfile?.domain)
  const Chevron = isOpen ? ChevronUp : ChevronDown
  return (
    <SectionWithSeeAll
      title="contacts.department.organization"
      showSeeAllButton={false}
      style={styles.section}
    >
      {data.slice(0, isOpen ? undefined : FEW).map((person, index) => {
        const isChosen = index === chosen
        const isMySelf = isChosen && person.domain === selfDomain
        return (
          <Fragment key={person.domain}>
            {/* The highlighted person has connecting lines above and below instead of gaps. */}
            {index > 0 && !isChosen && index !== chosen + 1 ? <SizedBox height={Spacing.XS} /> : null}
            <UserOverview.ContactCard
              contact={person}
              containerStyle={[styles.box, isChosen && { borderColor: primary }]}
              hasTopLine={isChosen && index > 0}
              hasBottomLine={isChosen && index < data.length - 1}
              isMySelf={isMySelf}
              showContact={isChosen && !isMySelf}
              onSelectContact={onSelectContact}
              onPressProfile={onPressProfile}
            />
          </Fragment>
        )
      })}
      {data.length > FEW ? (
        <Touchable style={styles.more} onPress={() => setOpened(isOpen ? undefined : data)}>
          {isOpen ? <Chevron width={16} height={16} /> : null}
          <BaseText multilangKey={isOpen ? 'general.seeLess' : 'general.seeMore'} />
          {isOpen ? null : <Chevron width={16} height={16} />}
        </Touchable>
      ) : null}
    </SectionWithSeeAll>
  )
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: Spacing.L },
  box: { paddingHorizontal: Spacing.M, borderWidth: 0.5, borderColor: Colors.border, borderRadius: 4 },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Spacing.XXS,
    marginTop: Spacing.XS,
    padding: Spacing.XS,
  },
})
