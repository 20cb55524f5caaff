import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { Article } from '@/features/wiki/components'
import { useScreenFrameStable } from '@/foundation/hooks/useScreenFrameStable'
import { openLink } from '@/foundation/navigation/openLink'
import { useLanguage } from '@/i18n/useLanguage'
import { NOTE_LENGTH } from '../../components/FormPage'
import { CostSplit } from './CostSplit'
import { DecisionFrame } from './DecisionFrame'
import { NoteField } from './NoteField'
import { useDecision } from './useDecision'

/** The form to approve an expense. It also shows who pays. */
export default observer(function ExpenseApproveFormScreen() {
  const isStable = useScreenFrameStable(useNavigation())
  const lang = useLanguage()
  const decision = useDecision((_, detail) => ({
    action: 'approve',
    isDeductedSalary: detail?.inspectCostRule?.isDeductedSalary,
  }))
  const { detail } = decision
  useEffect(() => {
    if (isStable) void detail?.fetchInspectCostRule()
  }, [isStable, detail])

  return (
    <DecisionFrame action="approve" decision={decision}>
      {detail ? <CostSplit rule={detail.inspectCostRule} load={detail.costRuleLoad} /> : null}
      <View style={styles.documents}>
        <BaseText variant="subtitle1" fontStyle="semi-bold" multilangKey="copilot.learnMore" />
        {detail?.inspectCostRule?.supportDocuments.map(({ documentID, link, multiLang }) => (
          <Article
            key={documentID}
            // The document may have no name.
            title={multiLang[lang]?.name || link}
            desc={multiLang[lang]?.descr}
            style={styles.document}
            onPress={() => openLink(link)}
          />
        ))}
      </View>
      <NoteField
        control={decision.form.control}
        label="general.notes"
        maxLength={NOTE_LENGTH}
        onSubmit={decision.submit}
      />
    </DecisionFrame>
  )
})

const styles = StyleSheet.create({
  documents: {
    gap: Spacing.L,
    paddingTop: Spacing.L,
    borderTopWidth: 1,
    borderTopColor: AppTheme.conditional_button_divider,
  },
  document: { padding: 0 },
})
