import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { Badge } from '@/design-system/buttons/Badge'
import { Button } from '@/design-system/buttons/Button'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { BellIcon, ChevronIcon, ChevronWhite, PlusWhite } from '../samples'
import type { CatalogueEntry } from '../types'

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>

function Counted() {
  const [presses, setPresses] = useState(0)
  return (
    <Row>
      <Button label={`Pressed ${presses} times`} onPress={() => setPresses(presses + 1)} testID="counted" />
    </Row>
  )
}

function Assistant() {
  const [state, setState] = useState<'empty' | 'typed' | 'answering'>('empty')
  const next = { empty: 'typed', typed: 'answering', answering: 'empty' } as const
  return (
    <Row>
      <Button.SendChatAIBoxButton
        disabled={state !== 'typed'}
        isLoading={state === 'answering'}
        onPress={() => setState(next[state])}
      />
      <Button.SubmitNote disabled={state === 'empty'} onPress={() => setState(next[state])} />
      <Button.Text label={`${state}: next`} onPress={() => setState(next[state])} />
    </Row>
  )
}

function Opinion() {
  const [opinion, setOpinion] = useState<'like' | 'dislike'>()
  return (
    <Row>
      <Button.Like default={opinion === 'like'} onPress={() => setOpinion('like')} />
      <Button.DisLike default={opinion === 'dislike'} onPress={() => setOpinion('dislike')} />
    </Row>
  )
}

export const entries: CatalogueEntry[] = [
  { name: 'Button', render: Counted },
  {
    name: 'Long labels',
    render: () => (
      <Row>
        <Button label="Yêu cầu hỗ trợ từ bộ phận IT" outline />
        <Button label="Khởi động lại ứng dụng ngay" Leading={PlusWhite} />
      </Row>
    ),
  },
  {
    name: 'Outline, disabled, busy',
    render: () => (
      <Row>
        <Button label="Outline" outline />
        <Button label="Green" outline outlineColor={Colors.green_03} />
        <Button label="Disabled" disabled />
        <Button label="Busy" isLoading />
      </Row>
    ),
  },
  {
    name: 'As wide as its content, with leading and trailing parts',
    render: () => (
      <Row>
        <Button label="New post" wrapContent Leading={PlusWhite} />
        <Button label="Open" wrapContent Trailing={ChevronWhite} />
      </Row>
    ),
  },
  {
    name: 'Text buttons',
    render: () => (
      <Row>
        <Button.Text label="See all" />
        <Button.Text label="Notify me" Leading={BellIcon} />
        <Button.Text label="Disabled" disabled />
      </Row>
    ),
  },
  {
    name: 'Icon buttons',
    render: () => (
      <Row>
        <Button.Icon icon="SearchIcon" />
        <Button.Icon icon="NotificationIcon" iconSize="XXL" badge={5} />
        <Button.Icon icon="FilterIcon" iconSize={24} badge={120} disabled />
        <Button.Icon icon="CloseIcon" stroke={Colors.red_02} />
      </Row>
    ),
  },
  {
    name: 'Shortcut rows',
    render: () => (
      <View>
        <Button.Shortcut
          title="My requests"
          subTitle="3 wait for you"
          Leading={BellIcon}
          Trailing={ChevronIcon}
        />
        <SizedBox height={Spacing.XS} />
        <Button.Shortcut
          title="On white"
          background={Colors.white_01}
          hasBorderBottom
          Trailing={ChevronIcon}
        />
      </View>
    ),
  },
  {
    name: 'Connect',
    render: () => (
      <Row>
        <Button.Connect isConnected={false} />
        <Button.Connect />
      </Row>
    ),
  },
  { name: 'Like and dislike', render: Opinion },
  { name: 'Assistant and note', render: Assistant },
  {
    name: 'Badges',
    render: () => (
      <Row>
        <Badge count={7} />
        <Badge count={99} countFormatterLimit={2} />
        <Badge count={100} countFormatterLimit={2} />
        <Badge count="new" backgroundColor={Colors.green_03} />
      </Row>
    ),
  },
  {
    name: 'Gap and divider',
    render: () => (
      <View>
        <BaseText>Above</BaseText>
        <SizedBox height={1} backgroundColor={Colors.grey_10} marginVertical={Spacing.XS} />
        <BaseText>Below</BaseText>
      </View>
    ),
  },
]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.L },
})
