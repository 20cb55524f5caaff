import { render } from '@testing-library/react-native'
import { Text } from 'react-native'
import '@/i18n/i18n'
import { Trans } from '@/i18n/Trans'

test('tags in a translation become components, tags in an interpolated value stay text', () => {
  const screen = render(
    <Text testID="line">
      <Trans
        i18nKey="work.cancleParcel"
        context="add"
        values={{ name: 'Lan </text><br/><text>{{x}} & co' }}
        components={{ br: <Text>{'\n'}</Text>, text: <Text testID="name" /> }}
      />
    </Text>,
  )
  expect(screen.getByTestId('name')).toHaveTextContent('Lan </text><br/><text>{{x}} & co')
  expect(screen.getByTestId('line')).toHaveTextContent(/^Are you sure you want to delete the recipient Lan/)
})

test('numbered tags use an array of components, tags without a component keep their text', () => {
  const screen = render(
    <Text testID="line">
      <Trans
        i18nKey="work.qrCodeDescription"
        values={{ appName: 'zuRidor' }}
        components={[<Text key="app" testID="app" />]}
      />
      <Trans i18nKey="work.unsavedChangesContent" />
      <Trans i18nKey="work.orderId" values={{ taskId: 7 }} />
    </Text>,
  )
  expect(screen.getByTestId('app')).toHaveTextContent('zuRidor')
  expect(screen.getByTestId('line')).toHaveTextContent(/changes\. Are you sure .*Order: #7$/)
})
