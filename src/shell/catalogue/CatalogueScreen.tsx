import { useState } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontFamily, Spacing } from '@/design-system/theme/tokens'
import type { CatalogueEntry } from './types'

type EntryModule = { entries: CatalogueEntry[] }
type Context = { keys(): string[]; (key: string): EntryModule }

// Each file in `entries` adds a group without further registration.
const groups: Context = (
  require as unknown as { context(path: string, deep: boolean, filter: RegExp): Context }
).context('./entries', false, /\.tsx$/)

const titleOf = (key: string) => key.replace(/^\.\/|\.tsx$/g, '')

/** Shows the components of the design system in their states, at /catalogue and /catalogue/<group>. */
export default function CatalogueScreen() {
  const [group, setGroup] = useState(() => {
    const name = decodeURIComponent(location.pathname.split('/')[2] ?? '')
    return groups.keys().find((key) => titleOf(key) === name)
  })
  const open = (key?: string) => {
    history.replaceState(null, '', key ? `/catalogue/${titleOf(key)}` : '/catalogue')
    setGroup(key)
  }
  if (!group) {
    return (
      <ScrollView testID="catalogue" style={styles.root} contentContainerStyle={styles.content}>
        <Text style={styles.heading}>Catalogue</Text>
        {groups.keys().map((key) => (
          <Pressable key={key} onPress={() => open(key)} style={styles.link}>
            <Text style={styles.linkText}>{titleOf(key)}</Text>
          </Pressable>
        ))}
      </ScrollView>
    )
  }
  return (
    <ScrollView testID="catalogue" style={styles.root} contentContainerStyle={styles.content}>
      <Pressable onPress={() => open()}>
        <Text style={styles.back}>‹ Catalogue</Text>
      </Pressable>
      <Text style={styles.heading}>{titleOf(group)}</Text>
      {groups(group).entries.map(({ name, render }) => (
        <View key={name} testID={`catalogue-${name}`} style={styles.entry}>
          <Text style={styles.name}>{name}</Text>
          <Entry render={render} />
        </View>
      ))}
    </ScrollView>
  )
}

// A component of its own, so that entries may use hooks.
const Entry = ({ render }: Pick<CatalogueEntry, 'render'>) => render()

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: Colors.background },
  content: { padding: Spacing.L, paddingBottom: 80 },
  heading: { fontFamily: FontFamily.bold, fontSize: 24, color: Colors.text, marginBottom: Spacing.L },
  link: { paddingVertical: Spacing.M, borderBottomWidth: 1, borderBottomColor: Colors.white_06 },
  linkText: { fontFamily: FontFamily.medium, fontSize: 16, color: Colors.text },
  back: { fontFamily: FontFamily.regular, fontSize: 14, color: Colors.grey_05, paddingVertical: Spacing.XS },
  entry: { marginBottom: Spacing.XXL },
  name: { fontFamily: FontFamily.regular, fontSize: 12, color: Colors.grey_05, marginBottom: Spacing.XS },
})
