import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { AppTab } from '@/design-system/layout/AppTab'
import { TabViewWithoutScroll } from '@/design-system/layout/TabViewWithoutScroll'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { CatalogueEntry } from '../types'

const names = ['Location', 'Details', 'Attendees', 'Files', 'Support contacts']
const routes = names.map((label) => ({ key: label, label }))

function Scene({ name, lines }: { name: string; lines: number }) {
  const [presses, setPresses] = useState(0)
  return (
    <View style={styles.scene}>
      <Button.Text label={`${name}: pressed ${presses} times`} onPress={() => setPresses(presses + 1)} />
      {Array.from({ length: lines }, (_, line) => (
        <BaseText key={line}>Line {line + 1}</BaseText>
      ))}
    </View>
  )
}

const renderScene = ({ label }: { label: string }) => <Scene name={label} lines={label.length} />

function Controlled() {
  const [index, setIndex] = useState(1)
  return (
    <TabViewWithoutScroll
      routes={routes.slice(0, 3)}
      renderScene={renderScene}
      indexTab={index}
      onTabChange={setIndex}
    />
  )
}

function Swiped() {
  const [index, setIndex] = useState(0)
  return (
    <View style={styles.window}>
      <AppTab
        routes={names.map((tabBarLabel) => ({ key: tabBarLabel, tabBarLabel }))}
        renderScene={({ route }) => <Scene name={route.tabBarLabel} lines={3} />}
        onChangeTab={setIndex}
        testID="app-tab"
      />
      <BaseText status="info">Tab {index + 1}</BaseText>
    </View>
  )
}

export const entries: CatalogueEntry[] = [
  {
    name: 'Tabs inside a page',
    render: () => (
      <View>
        <TabViewWithoutScroll routes={routes} renderScene={renderScene} />
        <BaseText status="info">What follows moves with the height of the scene</BaseText>
      </View>
    ),
  },
  { name: 'Tabs that a parent selects', render: Controlled },
  { name: 'Full-screen tabs', render: Swiped },
]

const styles = StyleSheet.create({
  scene: { padding: 16, gap: 8, backgroundColor: Colors.grey_13 },
  window: { height: 260 },
})
