import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import type { ScrollView } from 'react-native'
import { RefreshScrollView } from '@/design-system/lists/RefreshScrollView'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing, TAB_BAR_REACH } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import type { DescriptionField } from '../../model/DepartmentProfile'
import { useDepartmentController } from '../../model/initDepartmentsState'
import { departmentDescription } from '../../services/departmentDescription'
import { ContactGroup } from './ContactGroup'
import { DepartmentInfo } from './DepartmentInfo'
import { DepartmentScreenSkeleton } from './DepartmentScreenSkeleton'
import { Organization } from './Organization'
import { useShownDepartment } from './useShownDepartment'

/** Waits until newly loaded content is laid out. */
const SCROLL_DELAY_MS = 100
const openProfile = (domain: string) => navigate('userDetail', { domain })

export const Department = observer(function Department() {
  const language = useLanguage() as AppLanguageCode
  const scrollView = useRef<ScrollView>(null)
  const { state, updateCurrentProfile } = useDepartmentController()
  const { deptCode, currentUserDomain, currentProfile } = state
  const shown = `${deptCode}/${currentUserDomain}`
  const scrolledFor = useRef<string>(undefined)
  const { profile, isFetched, isFetching, isLoading, refetch } = useShownDepartment()

  useEffect(() => {
    // A refresh keeps the scroll position.
    if (!isFetched || isFetching || scrolledFor.current === shown) return
    const timer = setTimeout(() => {
      scrolledFor.current = shown
      // The reporting line of the selected person is at the end of the page.
      if (currentUserDomain) scrollView.current?.scrollToEnd({ animated: true })
      else scrollView.current?.scrollTo({ y: 0, animated: true })
    }, SCROLL_DELAY_MS)
    return () => clearTimeout(timer)
  }, [isFetched, isFetching, shown, currentUserDomain])

  if (!profile) return isLoading ? <DepartmentScreenSkeleton /> : null
  const textOf = (field: DescriptionField) => departmentDescription(profile, field, language)
  const { departmentHeadProfile: head, adminsProfile, hrbpsProfile, organization } = profile
  const groups = [
    { title: 'deptHead', people: head && [head], text: 'departmentHeadDescription' },
    { title: 'adminHead', people: adminsProfile, text: 'adminDescription' },
    { title: 'businessPartner', people: hrbpsProfile, text: 'hrbpDescription' },
  ] as const
  const isChosen = currentProfile?.domain === profile.currentProfile?.domain
  return (
    <RefreshScrollView
      ref={scrollView}
      refreshing={isFetching}
      onRefresh={() => void refetch()}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      <DepartmentInfo
        name={profile.departmentName}
        parentName={profile.parentDepartmentName}
        BUName={profile.buName}
        desc={textOf('departmentDescription')}
      />
      {groups.map(({ title, people, text }) =>
        people?.length ? (
          <ContactGroup
            key={title}
            title={translate(`contacts.department.${title}`)}
            description={textOf(text)}
            listContact={people}
            onSelectContact={updateCurrentProfile}
          />
        ) : null,
      )}
      {organization.length > 0 ? (
        <Organization
          data={organization}
          currentProfile={isChosen ? currentProfile : head}
          onSelectContact={updateCurrentProfile}
          onPressProfile={openProfile}
        />
      ) : null}
    </RefreshScrollView>
  )
})

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: Spacing.XS, paddingBottom: TAB_BAR_REACH },
})
