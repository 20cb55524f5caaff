import { fireEvent, render, screen } from '@testing-library/react-native'
import i18next from 'i18next'
import { act } from 'react'
import { keyOrText } from '@/i18n/textKeys'
import { BaseText, type BaseTextProps } from './BaseText'

jest.mock('@/i18n/i18n', () => {
  const i18n = jest.requireActual('i18next')
  i18n.init({
    lng: 'en',
    fallbackLng: 'en',
    initAsync: false,
    showSupportNotice: false,
    resources: {
      en: { translation: { hello: 'Hello {{name}}', onlyEnglish: 'Only English' } },
      vi: { translation: { hello: 'Chào {{name}}' } },
    },
  })
  return { i18n }
})

const cases: [string, BaseTextProps, string][] = [
  ['plain text', { children: 'Plain' }, 'Plain'],
  [
    'a translated key',
    { multilangKey: keyOrText('hello'), multilangOptions: { name: 'Lan' }, children: 'x' },
    'Hello Lan',
  ],
  ['a missing key', { multilangKey: keyOrText('no.key'), children: 'x' }, 'no.key'],
  [
    'a default',
    { multilangKey: keyOrText('no.key'), multilangOptions: { defaultValue: 'Default' } },
    'Default',
  ],
]

it.each(cases)('shows %s and passes on numberOfLines, onPress and testID', (_, props, shown) => {
  const onPress = jest.fn()
  render(<BaseText {...props} numberOfLines={1} onPress={onPress} testID="text" />)

  const text = screen.getByTestId('text')
  expect(text).toHaveTextContent(shown)
  expect(text.props).toMatchObject({ numberOfLines: 1, allowFontScaling: false })
  fireEvent.press(text)
  expect(onPress).toHaveBeenCalledTimes(1)
})

it('style takes precedence over textColor, and textColor over status', () => {
  render(
    <>
      <BaseText status="error" textColor="blue" testID="colour" />
      <BaseText status="error" textColor="blue" style={{ color: 'green' }} testID="style" />
    </>,
  )
  expect(screen.getByTestId('colour')).toHaveStyle({ color: 'blue' })
  expect(screen.getByTestId('style')).toHaveStyle({ color: 'green' })
})

it('follows a change of the app language', async () => {
  render(<BaseText multilangKey={keyOrText('hello')} multilangOptions={{ name: 'Lan' }} testID="text" />)
  await act(() => i18next.changeLanguage('vi'))
  expect(screen.getByTestId('text')).toHaveTextContent('Chào Lan')
})
