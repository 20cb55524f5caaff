import type { Ref } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { stepBack } from '@/foundation/navigation/stepBack'
import { TextInput, type TextInputProps } from './TextInput'
import type { FieldHandle } from './useTextField'

export type HeaderSearchProps = Pick<
  TextInputProps,
  'autoFocus' | 'initValue' | 'placeholder' | 'onFocus'
> & {
  isShowChevronLeft?: boolean
  onBackPress?: () => void
  /** Adds padding for the status bar. */
  isSafeArea?: boolean
  /** Milliseconds without typing before `onTextChangeDebounce` is called. */
  debounceDuration?: number
  onTextChange?: (text: string) => void
  onTextChangeDebounce?: (text: string) => void
  onClearTextSearch?: () => void
  onSubmitEditing?: (text: string) => void
  refInput?: Ref<FieldHandle>
  /** Takes precedence over the props above. */
  inputProps?: TextInputProps
}

/** The search bar at the top of a screen or sheet. */
export function HeaderSearch(props: HeaderSearchProps) {
  const { isShowChevronLeft = true, debounceDuration = 600, isSafeArea } = props
  const { top } = useCustomInset()
  return (
    <View style={[styles.row, isSafeArea && { paddingTop: top }]}>
      {isShowChevronLeft ? (
        <>
          <Button.Icon
            icon="ChevronLeft"
            iconColor={Colors.black_03}
            hitSlop={10}
            accessibilityLabel={translate('general.back')}
            onPress={props.onBackPress && (() => stepBack(props.onBackPress))}
          />
          <SizedBox width={16} />
        </>
      ) : null}
      <View style={styles.field}>
        <TextInput
          ref={props.refInput}
          autoCapitalize="none"
          // Phones would replace names with words of their dictionary.
          autoCorrect={false}
          autoFocus={props.autoFocus}
          backgroundColor={Colors.grey_07}
          borderRadius={30}
          styleWrapper={styles.borderless}
          debounceDuration={debounceDuration}
          initValue={props.initValue}
          placeholder={props.placeholder}
          onChange={({ nativeEvent }) => props.onTextChange?.(nativeEvent.text)}
          onChangeText={props.onTextChangeDebounce}
          onClearText={props.onClearTextSearch}
          onFocus={props.onFocus}
          onSubmitEditing={({ nativeEvent }) => props.onSubmitEditing?.(nativeEvent.text)}
          {...props.inputProps}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: Colors.white_01,
  },
  field: { flex: 1 },
  borderless: { borderWidth: 0 },
})
