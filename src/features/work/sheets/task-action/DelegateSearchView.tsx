import { firstColleagues, type UserOverviewRecord } from '@/features/profiles'
import { PeoplePicker } from '@/features/profiles/components'
import { useStores } from '@/foundation/state/useStores'

type DelegateSearchViewProps = {
  delegateUser?: UserOverviewRecord
  onSelectDelegateUser: (person?: UserOverviewRecord) => void
  /** Called for the return key of the search field. */
  onSubmitEditing: () => void
}

const colleagues = { ...firstColleagues(5), needsText: true }

/** Searches and selects the colleague to whom a task is delegated. */
export function DelegateSearchView(props: DelegateSearchViewProps) {
  const { delegateUser, onSelectDelegateUser, onSubmitEditing } = props
  const { selfDomain } = useStores().userStore
  return (
    <PeoplePicker
      source={colleagues}
      chosen={delegateUser ? [delegateUser] : []}
      onChange={([person]) => onSelectDelegateUser(person)}
      without={[selfDomain]}
      txPlaceholder="work.enterAnAccount"
      txTitle="work.chooseOne"
      pauseMs={200}
      inputProps={{
        autoFocus: true,
        returnKeyType: 'next',
        submitBehavior: 'submit',
        blurOnSubmit: false,
        onSubmitEditing,
      }}
    />
  )
}
