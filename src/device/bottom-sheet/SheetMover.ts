import { nearestPlace, resist, toHeight } from './restingPlaces'
import type { BottomSheetProps, SheetControl } from './types'
import type { MovingNumber } from '../live-number/MovingNumber'

type Settings = Pick<
  BottomSheetProps,
  | 'onChange'
  | 'onAnimate'
  | 'enablePanDownToClose'
  | 'enableOverDrag'
  | 'enableHandlePanningGesture'
  | 'enableContentPanningGesture'
> & {
  panel: HTMLElement
  windowHeight: number
  /**
   * The top edge's resting places, the lowest first. There are none until the content is measured
   * that a sheet fits; what is asked of it before has no effect, and it then goes where it belongs.
   */
  places: number[]
  glidingTime: number
  animatedIndex: MovingNumber
}

const closed = -1

/** Moves the sheet between its resting places, without any rendering. */
export class SheetMover implements SheetControl {
  private settings!: Settings
  /** Where it rests, or last did. */
  private index = closed
  /** Where it is to rest. */
  private aim = closed

  constructor(private readonly position: MovingNumber) {}

  setUp(settings: Settings) {
    this.settings = settings
  }

  /* Commands */

  snapToIndex = (index: number) => {
    const { places } = this.settings
    if (places.length === 0) return
    const place = places[index]
    if (place === undefined) throw new Error(`The sheet has no snap point ${index}.`)
    this.moveTo(place, index)
  }
  snapToPosition = (height: number | string) => {
    const { windowHeight, places } = this.settings
    const top = Math.max(0, Math.round(windowHeight - toHeight(height, windowHeight)))
    const below = places.findLastIndex((place) => place >= top)
    this.moveTo(top, Math.max(0, below))
  }
  expand = () => this.snapToIndex(this.settings.places.length - 1)
  collapse = () => this.snapToIndex(0)
  close = () => this.moveTo(this.settings.windowHeight, closed)

  /** Keeps to its place when the places have changed. */
  adjust() {
    if (this.aim === closed) return
    this.snapToIndex(Math.min(this.aim, this.settings.places.length - 1))
  }

  /* The finger */

  allowsDrag(isFromHandle: boolean) {
    const { enableHandlePanningGesture = true, enableContentPanningGesture = true } = this.settings
    return isFromHandle ? enableHandlePanningGesture : enableContentPanningGesture
  }

  get isAtTop() {
    return this.position.get() <= (this.settings.places.at(-1) ?? 0)
  }

  get top() {
    return this.position.get()
  }

  drag(top: number) {
    const { places, windowHeight, enablePanDownToClose, enableOverDrag = true } = this.settings
    const [lowestPlace] = places
    const highest = places.at(-1)
    if (lowestPlace === undefined || highest === undefined) return
    const lowest = enablePanDownToClose ? windowHeight : lowestPlace
    const bounded = enableOverDrag
      ? resist(top, highest, lowest)
      : Math.min(lowest, Math.max(highest, top))
    this.position.set(bounded)
  }

  /** Gives the content the height that the drag may lead to: once, not as it moves. */
  startDrag() {
    this.makeRoom(this.settings.places.at(-1) ?? this.top)
  }

  release(speed: number) {
    const { places, windowHeight, enablePanDownToClose } = this.settings
    if (places.length === 0) return
    const ends = enablePanDownToClose ? [...places, windowHeight] : places
    const place = nearestPlace(this.top, speed, ends)
    this.moveTo(place, places.indexOf(place))
  }

  private moveTo(top: number, index: number) {
    const { onAnimate, glidingTime } = this.settings
    const start = this.position.get()
    this.aim = index
    onAnimate?.(this.index, index, start, top)
    this.makeRoom(Math.min(start, top))
    this.position.glideTo(top, start === top ? 0 : glidingTime, () => this.rest(top, index))
  }

  private rest(top: number, index: number) {
    this.makeRoom(top)
    if (index === this.index) return
    this.index = index
    this.settings.animatedIndex.set(index)
    this.settings.onChange?.(index)
  }

  private makeRoom(top: number) {
    const { panel, windowHeight } = this.settings
    panel.style.height = `${Math.max(0, windowHeight - top)}px`
  }
}
