import { render } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SvgText } from './SvgText'

const draw = (xml: string) =>
  render(
    <>
      <Text>Home</Text>
      <SvgText xml={xml} width={16} height={16} />
    </>,
  )

test('native code gets only attributes that draw, in forms that it can read', () => {
  const drawn = JSON.stringify(
    draw(`<svg viewBox="0 0 24 24" pointer-events="all" style="opacity:0.5;transform:matrix(1,0,0,1,0,0)">
      <g font-size="none" text-anchor="none" stroke-width="none" fill="url(#fade)" style="fill:color(display-p3 1 0 0)">
        <path d="M3 3&#xA;h18v18H3z" /><path d="M1 2 l" />
      </g>
    </svg>`).toJSON(),
  )
  for (const kept of ['"M3 3 h18v18H3z"', '"brushRef":"fade"', '"opacity":0.5']) expect(drawn).toContain(kept)
  expect(drawn).not.toMatch(/"none"|"all"|"0\.5"|M1 2/)
})

test('an icon is drawn with the rules of its classes and its own style', () => {
  const drawn = JSON.stringify(
    draw(
      `<svg><style>.a,.b{fill:none;}.b{ stroke-width: 2px; opacity: 1 }</style><path style="opacity:0.5" class="b" d="M1 1h9" /></svg>`,
    ).toJSON(),
  )
  for (const kept of ['"fill":null', '"strokeWidth":"2px"', '"opacity":0.5']) expect(drawn).toContain(kept)
})

test.each(['svg{fill:#00f}', 'path{fill:#00f !important}', '#a{fill:#00f}'])(
  'an icon has the color of %s',
  (rule) =>
    expect(
      JSON.stringify(draw(`<svg><style>${rule}</style><path id="a" d="M1 1h9" /></svg>`).toJSON()),
    ).toContain('4278190335'),
)

test('a color that phones cannot read does not make an icon invisible', () => {
  const icon =
    '<svg><style>.a{fill:var(--ink)}.b{fill:inherit}</style><path class="a" /><path class="b" /></svg>'
  expect(JSON.stringify(draw(icon).toJSON())).not.toContain('"fill":null')
})

test('a gradient without stops has those of the gradient that it refers to', () => {
  const drawn = JSON.stringify(
    draw(
      `<svg><linearGradient id="a"><stop stop-color="#000" /></linearGradient><linearGradient id="b" xlink:href="#a" /></svg>`,
    ).toJSON(),
  )
  expect(drawn).not.toContain('"gradient":[]')
})

test.each(['transform="scale(-1 1) rotate(90)"', 'style="transform: rotate(90deg)"'])(
  'an icon with %s is turned as a whole',
  (turn) => expect(JSON.stringify(draw(`<svg ${turn} />`).toJSON())).toContain('"rotate":"90deg"'),
)

test.each(['<html><br><svg></svg></html>', '<svg viewBox="24"></svg>'])(
  'the screen stays when an icon is %s',
  (xml) => {
    jest.spyOn(console, 'error').mockImplementation() // React reports what the boundary catches
    expect(draw(xml).getByText('Home')).toBeTruthy()
  },
)
