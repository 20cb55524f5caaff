/*
 * Renders one section of the search overview: the title of a source, its first hits and, if there
 * are more, a button to see them all. The same layout serves as the loading state, in which
 * skeleton rows and hairlines replace hits and separators. Even then `data` sets the number of
 * rows, so an empty array draws none.
 */
import { Fragment } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { keyOrText } from '@/i18n/textKeys'
import { mapComponents } from '@/overlays/media/mapComponents'
import type { Hit } from '../../model/hits'
import { identityOf } from '../../model/identityOf'
import type { SearchScreenType } from '../../model/SearchVisit'
import type { SearchSection, SourceEntry } from '../../model/sectionsOf'
import { HitItem } from '../items/HitItem'
import { GLSSeparatorItem, Hairline } from './GLSSeparatorItem'
import { GLSSkeletonItem } from './GLSSkeletonItem'

type Props = {
  item: SearchSection
  /** Whether the hits are still loading. */
  isSkeleton?: boolean
  screenType: SearchScreenType
  /**
   * Gets the entry of the section's source. Without this callback the button is still drawn, but
   * disabled.
   */
  onPressSeeAll?: (source: SourceEntry) => void
}

/**
 * The button compares the full length with this limit: 3 hits show no button, 4 show three rows
 * and the button.
 */
const SHOWN = 3

/** The first hits of one source, with a button that shows all of them. */
export function SeeAllView({ item: { type, data }, isSkeleton = false, screenType, onPressSeeAll }: Props) {
  // Loading items need no identity, so their place is the key. A real hit falls back to its place
  // if it has no id.
  const rowOf = (hit: Hit, place: number) => (
    <Fragment key={isSkeleton ? place : (identityOf(hit) ?? place)}>
      {isSkeleton ? (
        <GLSSkeletonItem type={type.id} screenType={screenType} />
      ) : (
        <HitItem source={type.id} data={hit} screenType="search" />
      )}
    </Fragment>
  )
  // The prefix keeps these keys apart from row keys that are plain places.
  const separatorOf = (place: number) => (
    <Fragment key={`line ${place}`}>
      {isSkeleton ? <Hairline isSpaced /> : <GLSSeparatorItem screenType={screenType} type={type.id} />}
    </Fragment>
  )
  return (
    <View testID={`search-section-${type.id}`} style={styles.section}>
      <BaseText
        variant="subtitle1"
        fontStyle="medium"
        multilangKey={keyOrText(type.displayName)}
        style={styles.title}
      />
      <SizedBox height={8} />
      {mapComponents(data.slice(0, SHOWN), rowOf, separatorOf)}
      {isSkeleton || data.length > SHOWN ? (
        <Button
          multilangLabel="general.seeAll"
          disabled={!onPressSeeAll}
          hitSlop={4}
          style={styles.button}
          labelStyle={styles.label}
          onPress={() => onPressSeeAll?.(type)}
        />
      ) : null}
    </View>
  )
}

/**
 * Scaling can enlarge the button but not shrink it below 32: a scaled 28 gives 32, a scaled 40
 * stays 40. It is computed once, when the module loads.
 */
const HEIGHT = Math.max(32, responsiveHeight(32))

const styles = StyleSheet.create({
  section: { paddingVertical: Spacing.M, backgroundColor: Colors.white_01 },
  title: { paddingHorizontal: Spacing.L },
  button: {
    minHeight: HEIGHT,
    height: HEIGHT,
    marginTop: 8,
    marginHorizontal: 16,
    borderRadius: 4,
    backgroundColor: Colors.grey_01,
  },
  label: { color: Colors.grey_05, fontSize: FontSize.M },
})
