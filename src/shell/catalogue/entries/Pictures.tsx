import { View } from 'react-native'
import { images } from '@/design-system/assets/images'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { CatalogueEntry } from '../types'

const { manifest: _, ...pictures } = images

const isStrip = (name: string) => ['celebrate', 'haha', 'insightful', 'like', 'love', 'wow'].includes(name)

const Pictures = () => (
  <View style={styles.grid}>
    {Object.entries(pictures).map(([name, source]) => (
      <View key={name} style={styles.cell}>
        {/* A strip of animation frames shows only its first frame. */}
        <Picture
          source={source}
          contentFit={isStrip(name) ? 'cover' : 'contain'}
          contentPosition={isStrip(name) ? 'top' : 'center'}
          style={[styles.drawing, isStrip(name) && styles.frame, name === 'logo' && styles.ground]}
        />
        <BaseText style={styles.name}>{name}</BaseText>
      </View>
    ))}
  </View>
)

const Animations = () => (
  <View style={styles.grid}>
    {Object.entries(lotties).map(([name, source]) => (
      <View key={name} style={styles.cell}>
        <LottieView source={source} style={styles.drawing} />
        <BaseText style={styles.name}>{name}</BaseText>
      </View>
    ))}
  </View>
)

export const entries: CatalogueEntry[] = [
  { name: 'Animations', render: Animations },
  { name: 'Pictures', render: Pictures },
]

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.3%', alignItems: 'center', padding: 4 },
  drawing: { width: 96, height: 80 },
  frame: { width: 80 },
  ground: { backgroundColor: images.manifest.background },
  name: { marginTop: 4, fontSize: 10, lineHeight: 12, textAlign: 'center', color: Colors.grey_05 },
})
