import type { RefObject } from 'react'

import { screenReader } from '@/device/screen-reader'

/** A holder of a mounted element, or of nothing. */
export type ElementReference = RefObject<object | null>

/**
 * Remembers for every screen where a screen reader's focus belongs: on the control that opened the
 * screen just left, else on the screen's heading.
 */
export class AccessibilityFocusHelperClass {
  /** Stands for the screen while none is known yet. */
  readonly PENDING = '__PENDING__'
  screenName: string = this.PENDING
  readonly focusMap = new Map<string, ElementReference | undefined>()
  readonly defaultMap = new Map<string, ElementReference | undefined>()

  setScreen(id: string) {
    this.screenName = id
  }

  clearScreen(id: string) {
    this.focusMap.delete(id)
    this.defaultMap.delete(id)
  }

  /** Where focus goes when the screen opens. The latest caller wins. */
  setDefault(element: ElementReference, screen = this.screenName) {
    this.defaultMap.set(screen, element)
  }

  /** Where focus goes when the screen comes back. */
  setFocus(element: ElementReference) {
    this.focusMap.set(this.screenName, element)
  }

  /** Gives focus to the current screen's element. Called when a screen has finished appearing. */
  refocus() {
    if (this.screenName === this.PENDING) return
    this.adoptPending(this.focusMap)
    this.adoptPending(this.defaultMap)

    if (this.tryFocusRef(this.focusMap.get(this.screenName))) {
      this.focusMap.delete(this.screenName)
    } else {
      this.tryFocusRef(this.defaultMap.get(this.screenName))
    }
  }

  tryFocusRef(element?: ElementReference) {
    if (!element?.current) return false
    screenReader.focus(element.current)
    return true
  }

  private adoptPending(map: Map<string, ElementReference | undefined>) {
    const pending = map.get(this.PENDING)
    if (!pending) return
    map.set(this.screenName, pending)
    map.set(this.PENDING, undefined)
  }
}

export const AccessibilityFocusHelper = new AccessibilityFocusHelperClass()
