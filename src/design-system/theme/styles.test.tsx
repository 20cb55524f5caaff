import { getThemeValues, updateTheme } from './styles'
import { AppTheme } from './tokens'

test('a colour that phones cannot read leaves the built-in one', () => {
  updateTheme({ primary: 'rgb(98%, 33%, 11%)', primary_1: '#010101' })
  expect(getThemeValues()).toMatchObject({ primary: AppTheme.primary, primary_1: '#010101' })
})
