import { restingPlaces } from './restingPlaces'
import { SheetMover } from './SheetMover'
import type { BottomSheetProps, SnapPoints } from './types'
import { MovingNumber } from '../live-number/MovingNumber'

const windowHeight = 800

function buildSheet(props: Partial<BottomSheetProps> = {}) {
  const position = new MovingNumber(windowHeight)
  const sheet = new SheetMover(position)
  const measure = (snapPoints: SnapPoints) => {
    const places = restingPlaces(snapPoints, windowHeight)
    const panel = { style: {} } as HTMLElement
    const animatedIndex = new MovingNumber(-1)
    sheet.setUp({ ...props, panel, windowHeight, places, animatedIndex, glidingTime: 0 })
  }
  return { sheet, position, measure }
}

test('a sheet whose content isn’t measured yet stays, whatever is asked, and then takes its place', () => {
  const { sheet, position, measure } = buildSheet()
  measure(['25%', '45%'])
  sheet.expand()

  measure([])
  sheet.snapToIndex(0)
  sheet.collapse()
  sheet.expand()
  sheet.startDrag()
  sheet.drag(500)
  sheet.release(0)
  expect(position.get()).toBe(440)

  measure([300])
  sheet.adjust()
  expect(position.get()).toBe(500)
  expect(() => sheet.snapToIndex(1)).toThrow('no snap point 1')
})

test.each([
  ['lies nearest', 480, 0, {}, 440],
  ['the swing leads to', 480, 1000, {}, 600],
  ['is the lowest, as it can’t be closed', 790, 2000, {}, 600],
  ['is out of sight, as it can be closed', 790, 0, { enablePanDownToClose: true }, 800],
])('a sheet that is let go comes to rest where a place %s', (_case, top, speed, props, rest) => {
  const { sheet, position, measure } = buildSheet(props)
  measure(['25%', '45%'])
  sheet.collapse()
  sheet.startDrag()
  sheet.drag(top)
  sheet.release(speed)
  expect(position.get()).toBe(rest)
})
