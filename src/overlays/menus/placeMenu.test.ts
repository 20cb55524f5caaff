import { placeMenu } from './placeMenu'

test.each([
  [200, { top: 244, left: 135, maxHeight: 542 }],
  [700, { bottom: 116, left: 135, maxHeight: 684 }],
])('the menu of a button at y = %s opens on the side with enough room', (y, place) => {
  const button = { x: 300, y, width: 35, height: 40 }
  expect(placeMenu(button, { width: 200, height: 150 }, { width: 375, height: 812 }, 14)).toMatchObject(place)
})
