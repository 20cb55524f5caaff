import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo, useRef } from 'react'
import { View } from 'react-native'
import { FlatList } from '@/design-system/lists/FlatList'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { useAppStateReactive } from '@/foundation/hooks/useAppStateReactive'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { withLocalState } from '@/foundation/state/withLocalState'
import { files } from '@/platform/files'
import { runAfterInteractions } from '@/platform/interactions'
import { type MediaKind, mediaLibrary } from '@/platform/media-library'
import { showSnackBar } from '../hosts/calls'
import { AddFilesCell, AddFirstFiles } from './AddFiles'
import { DoneButton } from './DoneButton'
import { GalleryEmpty } from './GalleryEmpty'
import { GalleryMedia } from './GalleryMedia'
import { type GalleryItem, toGalleryItem } from './galleryItem'
import { initGalleryState, useController } from './galleryState'
import { judgeTap } from './judgeTap'
import { StorageMediaSke } from './StorageMediaSke'
import { useGetStorageMedia } from './useGetStorageMedia'

export type GalleryParams = {
  type?: MediaKind
  /** With a limit of 1, a tap returns the item immediately. */
  limit?: number
  /** Replaces the general message that is shown when the limit is reached. */
  limitMessage?: string
  initSelected?: GalleryItem[]
}

type Props = { route: { params?: GalleryParams }; navigation: { goBack(): void } }

/** List entry for the cell that adds files or shares more photos. */
const ADD = 'add'

const Cell = observer(function Cell({
  item,
  onSelect,
}: {
  item: GalleryItem
  onSelect: (item: GalleryItem) => void
}) {
  const { getIndexSelected } = useController()
  const place = useMemo(() => getIndexSelected(item.id), [getIndexSelected, item.id])
  return <GalleryMedia data={item} selectedIndex={place.get()} onSelect={onSelect} />
})

const keyOf = (item: GalleryItem | typeof ADD, index: number) => (item === ADD ? ADD : `${item.id} ${index}`)

/** Lets the user select pictures and videos. The opener receives them as the app event "selectMediaPhoto". */
function GalleryMediaScreen({ route, navigation }: Props) {
  const { type = 'All', limit = 30, limitMessage, initSelected } = route.params ?? {}
  const controller = useController()
  const { bottom } = useCustomInset()
  const { data, isFetching, isPending, isError, hasNextPage, fetchNextPage, refetch } =
    useGetStorageMedia(type)
  const items = useMemo(() => data?.pages.flatMap((page) => page.items) ?? [], [data])
  const hasItems = items.length > 0

  // biome-ignore lint/correctness/useExhaustiveDependencies: `initSelected` is only applied on mount
  useEffect(() => void controller.replaceAll(initSelected ?? []), [])

  useEffect(() => {
    if (isFetching) return
    return runAfterInteractions(async () => {
      const hasComeIn = await controller.initHandlePermission(hasItems).catch(() => false)
      if (hasComeIn) refetch()
    }).cancel
  }, [isFetching, hasItems, controller, refetch])

  useEffect(() => mediaLibrary.onSharedSetChange(() => refetch()), [refetch])
  useAppStateReactive(() => {
    runAfterInteractions(() => {
      controller.checkPermission().catch(() => {})
      refetch()
    })
  }, [controller, refetch])

  // Emit the selection after the closing transition, when this screen has unmounted.
  const answer = useRef<GalleryItem[]>(undefined)
  useEffect(
    () => () => {
      const chosen = answer.current
      if (chosen) runAfterInteractions(() => MyEventEmitter.emit('selectMediaPhoto', chosen))
      else answer.current = [] // makes a pending `chooseUnmeasured` stop
    },
    [],
  )
  const giveBack = (chosen: GalleryItem[]) => {
    if (answer.current) return
    answer.current = chosen.map((item) => ({ ...item }))
    navigation.goBack()
  }

  const tap = (item: GalleryItem) => {
    const chosen = controller.getMedias().find(({ id }) => id === item.id)
    const verdict = judgeTap(item, {
      limit,
      limitMessage,
      chosen: controller.mediaSize(),
      isChosen: Boolean(chosen),
    })
    if (typeof verdict === 'object') showSnackBar(verdict)
    else if (item.size === undefined && !chosen) chooseUnmeasured(item)
    else if (verdict === 'choose') controller.chooseItem(item)
    // An item that is still being measured is returned afterwards: a second tap must not deselect it.
    else if (!chosen?.isMeasuring) giveBack([chosen ?? item])
  }
  /**
   * The size of some items is only known after loading them. Selects the item immediately, and deselects it
   * if the file is too large. "Done" is busy until then.
   */
  const chooseUnmeasured = async (item: GalleryItem) => {
    // With a limit of one, the item tapped last is returned, not the one measured first.
    if (limit === 1) controller.replaceAll(controller.getMedias().filter(({ isMeasuring }) => !isMeasuring))
    controller.chooseItem({ ...item, isMeasuring: true })
    const size = await mediaLibrary
      .fileOf(item.path)
      .then(files.sizeOf)
      .catch(() => undefined)
    if (answer.current || !controller.isExistMedia(item.id)) return
    const measured = { ...item, size }
    const verdict = judgeTap(measured, { limit: 1, chosen: 0, isChosen: false })
    if (typeof verdict === 'object') {
      controller.chooseItem(item)
      showSnackBar(verdict)
    } else if (limit === 1) giveBack([measured])
    else controller.replaceAll(controller.getMedias().map((each) => (each.id === item.id ? measured : each)))
  }
  const latestTap = useRef(tap)
  latestTap.current = tap
  const select = useCallback((item: GalleryItem) => latestTap.current(item), [])

  const addFiles = useCallback(async () => {
    const added = (await mediaLibrary.addFiles?.(type, limit > 1)) ?? []
    if (added.length === 0) return
    refetch()
    // The user has just picked these files, so they need no second tap.
    for (const node of added) select(toGalleryItem(node))
  }, [type, limit, refetch, select])

  // After each start of the app, an iPhone itself offers only once to share more photos.
  const shareMore = controller.mediaPhotoStatus === 'limited' ? mediaLibrary.shareMore : undefined
  const add = mediaLibrary.addFiles ? addFiles : shareMore
  const renderItem = useCallback(
    ({ item }: { item: GalleryItem | typeof ADD }) =>
      item === ADD ? <AddFilesCell onPress={() => void add?.()} /> : <Cell item={item} onSelect={select} />,
    [add, select],
  )
  const cells = useMemo(() => (add && hasItems ? [ADD, ...items] : items), [add, items, hasItems])

  return (
    <View style={styles.root}>
      <FlatList<GalleryItem | typeof ADD>
        testID="gallery"
        data={cells as (GalleryItem | typeof ADD)[]}
        numColumns={3}
        keyExtractor={keyOf}
        renderItem={renderItem}
        columnWrapperStyle={gap}
        separatorSize="none"
        isLoading={isPending}
        hasNextPage={hasNextPage}
        ListSkeletonComponent={StorageMediaSke}
        ListEmptyComponent={
          isPending ? undefined : mediaLibrary.addFiles ? (
            <AddFirstFiles onPress={addFiles} />
          ) : (
            <GalleryEmpty onRetry={isError ? () => void refetch() : undefined} />
          )
        }
        onEndReached={() => {
          if (hasNextPage && !isFetching) fetchNextPage()
        }}
        onEndReachedThreshold={1.5}
        contentContainerStyle={{ paddingBottom: bottom + Spacing.XXXL }}
      />
      <DoneButton onPress={() => giveBack(controller.getMedias())} />
    </View>
  )
}

export default withLocalState(initGalleryState, observer(GalleryMediaScreen))

const gap = { gap: 2 }

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: Colors.white_01 } })
