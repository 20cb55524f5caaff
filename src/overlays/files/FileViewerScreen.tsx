import { useEffect, useLayoutEffect, useRef } from 'react'
import { RegexHelper } from '@/foundation/helpers/RegexHelper'
import { device } from '@/platform/device'
import { InAppViewer } from './InAppViewer'
import { isWebAddress, openOutside } from './openOutside'
import { ErrorComponent } from './ViewerStates'

export type FileViewerParams = { url?: string | null; title?: string | null }

type Props = {
  route: { params?: FileViewerParams }
  navigation: { goBack(): void; setOptions(options: { title: string }): void }
}

/** Opens the file outside the app, then closes the screen if that succeeded. */
function HandedOver({ url, onClose }: { url: string; onClose: () => void }) {
  const close = useRef(onClose)
  close.current = onClose
  useEffect(() => {
    openOutside(url).then((isOpened) => isOpened && close.current())
  }, [url])
  return null
}

/** A file or page of the back end or of a company portal. */
export default function FileViewerScreen({ route, navigation }: Props) {
  const url = route.params?.url ?? ''
  const title = route.params?.title ?? undefined
  useLayoutEffect(() => {
    navigation.setOptions({ title: title?.replace(RegexHelper.SHORTEN_FILE_NAME, '...') ?? '' })
  }, [navigation, title])

  const goBack = () => navigation.goBack()
  if (device.os === 'android') return <HandedOver url={url} onClose={goBack} />
  if (!isWebAddress(url)) return <ErrorComponent txLabel="general.goBack" onPress={goBack} />
  return <InAppViewer key={url} url={url} title={title} onClose={goBack} />
}
