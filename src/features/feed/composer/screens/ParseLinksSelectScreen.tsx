import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { LinkPreviewCard } from '../components/LinkPreviewCard'
import { useGiveBack } from '../model/useGiveBack'

/** Lets the author choose the link to preview in the post. */
export default function ParseLinksSelectScreen() {
  const { params } =
    useRoute<RouteProp<Pick<RouteParams, 'parseLinksSelectScreen'>, 'parseLinksSelectScreen'>>()
  const { links = [], currentLink } = params ?? {}
  const [selected, setSelected] = useState(currentLink ?? links[0])
  const { bottom } = useCustomInset()
  const giveBack = useGiveBack('selectParseLink')
  return (
    <ScreenRootView>
      <ScrollView contentContainerStyle={styles.list}>
        {links.map((url) => (
          <LinkPreviewCard
            key={url}
            url={url}
            style={[styles.card, url === selected && styles.selected]}
            onPress={() => setSelected(url)}
          />
        ))}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom }]}>
        <Button
          multilangLabel="general.done"
          disabled={selected === currentLink}
          onPress={() => giveBack({ url: selected })}
        />
      </View>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  list: { gap: Spacing.L, padding: Spacing.L },
  card: { borderWidth: 1, borderColor: Colors.transparent },
  selected: { borderColor: Colors.primary },
  footer: { paddingTop: Spacing.XS, paddingHorizontal: Spacing.L },
})
