import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'

type PagedQuery = { isFetchNextPageError: boolean; isFetching: boolean; fetchNextPage?: () => unknown }

/**
 * A retry button below the list when the next page failed to load. Otherwise undefined, for the default
 * footer.
 */
export const retryFooter = ({ isFetchNextPageError, isFetching, fetchNextPage }: PagedQuery) =>
  isFetchNextPageError && !isFetching ? (
    <View style={styles.footer}>
      <Button.Text multilangLabel="general.tryAgain" onPress={() => fetchNextPage?.()} />
    </View>
  ) : undefined

const styles = StyleSheet.create({ footer: { alignItems: 'center', padding: Spacing.L } })
