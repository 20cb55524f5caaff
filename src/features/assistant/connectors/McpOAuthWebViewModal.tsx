import { useCallback, useEffect, useRef } from 'react'
import { Linking, Modal, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { ModalContent } from '@/design-system/layout/ModalContent'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { SignInPage } from '@/platform/sign-in-page'
import { getMcpCallbackStatus, isMcpCallback } from './mcpCallback'

export type McpOAuthWebViewModalProps = {
  visible: boolean
  /** The connector's name. */
  title?: string
  /** The sign-in page of the service behind the connector. */
  url?: string
  onClose: () => void
  onSuccess: () => void
}

/** Lets the user sign in to the service behind a connector. Closes at the first callback URL. */
export function McpOAuthWebViewModal(props: McpOAuthWebViewModalProps) {
  const { visible, title, url, onClose } = props
  const { primary } = useTheme()
  const { safeAreaInsets } = useCustomInset()
  const isShown = visible && Boolean(url)
  const latest = useRef(props)
  latest.current = props
  // The page and the system may both report the same URL.
  const handled = useRef<string>(undefined)
  // biome-ignore lint/correctness/useExhaustiveDependencies: resets for each new sign-in
  useEffect(() => {
    handled.current = undefined
  }, [url])

  const mayLoad = useCallback((address: string) => {
    if (!isMcpCallback(address)) return true
    if (!handled.current) {
      handled.current = address
      const { onSuccess, onClose: close } = latest.current
      if (getMcpCallbackStatus(address) === 'success') onSuccess()
      else close()
    }
    return false
  }, [])
  useEffect(() => {
    if (!visible) return
    const subscription = Linking.addEventListener('url', (link) => void mayLoad(link.url))
    return () => subscription.remove()
  }, [visible, mayLoad])

  // In a browser the sheet below would also receive the back press, so handle it here.
  useBackHandler(() => {
    if (isShown) latest.current.onClose()
    return !isShown
  }, [isShown])

  if (!url) return null
  return (
    <Modal
      visible={visible}
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <ModalContent
        testID="connector-sign-in"
        style={[styles.window, { paddingTop: safeAreaInsets.top, paddingBottom: safeAreaInsets.bottom }]}
      >
        <View style={styles.header}>
          <Touchable hitSlop={16} accessibilityLabel={translate('general.close')} onPress={onClose}>
            <CloseIcon width={12} height={12} color={Colors.black_01} />
          </Touchable>
          {title ? (
            <BaseText variant="h4" fontStyle="bold" numberOfLines={1} style={styles.title}>
              {title}
            </BaseText>
          ) : null}
        </View>
        <SignInPage
          url={url}
          mayLoad={mayLoad}
          renderLoading={() => (
            <View style={styles.centre}>
              <LoadingCustom tintColor={primary} />
            </View>
          )}
          renderStart={(open) => (
            <View style={styles.centre}>
              <Button wrapContent multilangLabel="general.signIn" style={styles.start} onPress={open} />
            </View>
          )}
          onLeave={onClose}
        />
      </ModalContent>
    </Modal>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: Colors.white_01 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    minHeight: 52,
    paddingHorizontal: Spacing.L,
    borderBottomWidth: 1,
    borderBottomColor: Colors.separator,
  },
  title: { flex: 1 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white_01 },
  start: { alignSelf: 'center' },
})
