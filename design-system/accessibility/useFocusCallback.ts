import { useFocusEffect } from 'expo-router'
import { useCallback, type DependencyList, type EffectCallback } from 'react'

/** Runs `callback` whenever the caller's screen gains focus, and what it returns when that ends. */
export function useFocusCallback(callback: EffectCallback, dependencies: DependencyList = []) {
  // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo -- the caller says when to take a new one
  useFocusEffect(useCallback(callback, dependencies))
}
