import { mainFace, SEVERAL_FACES } from './mainFace'

test.each([
  ['nobody', [], undefined],
  ['one person', [100], { width: 100 }],
  ['somebody far behind', [40, 100], { width: 100 }],
  ['two people side by side', [100, 90], SEVERAL_FACES],
])('%s in front of the camera', (_, widths, face) => {
  expect(mainFace(widths.map((width) => ({ width })))).toEqual(face)
})
