import { Observer, observer } from 'mobx-react-lite'
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { useAutoRun } from '@/foundation/state/useAutoRun'
import { useStores } from '@/foundation/state/useStores'
import { WebPage, type WebPageHandle } from '@/platform/web-page'
import { FooterComponent } from './FooterComponent'
import { isDocument } from './isDocument'
import { RNQuickLookPreview } from './RNQuickLookPreview'
import { ErrorComponent, LoadingComponent } from './ViewerStates'

type Props = { url: string; title?: string; onClose: () => void }

/**
 * Shows a web page, or downloads a document and previews it. If the download is redirected to the company's
 * sign-in, the web page loads instead, so that the user can sign in there.
 */
export const InAppViewer = observer(function InAppViewer({ url, title, onClose }: Props) {
  const { fileDownloadStore } = useStores()
  const page = useRef<WebPageHandle>(null)
  const close = useRef(onClose)
  close.current = onClose

  const mayLoad = () => {
    const entry = fileDownloadStore.files.get(url)
    if (!isDocument(url, title) || entry?.isRedirectSSO) return true
    if (entry?.status !== 'completed') {
      fileDownloadStore.handleDownloadFile({ hashId: url, url, fileName: title ?? '' })
    }
    return false
  }

  // Before the effects of the page, which decide whether to download the document.
  useLayoutEffect(() => fileDownloadStore.forgetOld(url), [fileDownloadStore, url])
  useAutoRun(() => {
    const { status, localFilePath } = fileDownloadStore.files.get(url) ?? {}
    if (status === 'completed' && localFilePath) {
      RNQuickLookPreview.quickLookPreview(
        localFilePath,
        () => close.current(),
        () => fileDownloadStore.files.get(url)?.onDownloadError(),
      )
    }
  }, [url])
  useAutoRun(() => {
    if (fileDownloadStore.files.get(url)?.isRedirectSSO) page.current?.reload()
  }, [url])
  useEffect(() => () => fileDownloadStore.files.get(url)?.resetRedirectSSO(), [fileDownloadStore, url])

  const reload = useCallback(() => page.current?.reload(), [])
  const refresh = () => {
    fileDownloadStore.refreshFile(url)
    reload()
  }
  return (
    <View style={styles.root}>
      <View style={styles.page}>
        <WebPage
          ref={page}
          url={url}
          mayLoad={mayLoad}
          renderLoading={() => (
            <Observer>
              {() =>
                fileDownloadStore.files.get(url)?.status === 'error' ? (
                  <ErrorComponent onPress={refresh} />
                ) : (
                  <LoadingComponent />
                )
              }
            </Observer>
          )}
          renderError={() => <ErrorComponent onPress={reload} />}
          onOpenedOutside={onClose}
        />
      </View>
      <FooterComponent url={url} onRefresh={refresh} />
    </View>
  )
})

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: Colors.background },
  page: { flex: 1 },
})
