import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { TextInput } from '@/design-system/inputs/TextInput'
import { useRefTextInput } from '@/design-system/inputs/useRefTextInput'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { useStores } from '@/foundation/state/useStores'
import { MAX_LENGTH } from './TextCounter'

/** The introduction in the language being edited. */
export const ExperienceInput = observer(function ExperienceInput() {
  const { introductionStore: store } = useStores()
  const field = useRefTextInput()

  // The field is uncontrolled: set its text through the ref. Remounting it would lose the focus.
  useEffect(
    () =>
      reaction(
        () => `${store.visit} ${store.lang} ${store.knownDescription}`,
        () => field.current?.setText(store.description),
        { fireImmediately: true },
      ),
    [store, field],
  )
  return (
    <TextInput
      ref={field}
      areaText
      maxLength={MAX_LENGTH}
      showMaxLengthCounters={false}
      editable={!store.isSubmitting}
      placeholder={translate('profile.introduction.inputPlaceholderExp')}
      accessibilityLabel={translate('profile.introduction.experience')}
      styleWrapper={styles.area}
      onChangeText={store.changeExperience}
    />
  )
})

const styles = StyleSheet.create({ area: { height: 240, borderRadius: 5 } })
