import { observer } from 'mobx-react-lite'
import { memo, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import type { EnumValue } from '@quillon/schema/defineEnum'

import { Logger } from '@/app-core/logging/Logger'
import { screenReader } from '@/device/screen-reader'
import { st } from '@/locales'

import { useSpinButton } from './useSpinButton'
import { GlyphIconWrapper } from '../icons/GlyphIconWrapper'
import { HapticPressable } from '../pressables/HapticPressable'
import { useStableHandler } from '../pressables/useStableHandler'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

/** Which change a counter waits for; a change may be of both kinds. */
export const CounterLoadingState = { None: 0, Decrement: 1, Increment: 2, Change: 3 } as const
export type CounterLoadingState = EnumValue<typeof CounterLoadingState>

export type CounterProps = {
  value: number
  config: { min: number; max: number }
  /** Asked to apply the new value; the counter waits while that takes time. */
  onChange: (value: number) => void | Promise<void>
  disableDecrement?: boolean
  disableIncrement?: boolean
  isDisabled?: boolean
  /** What is counted. */
  itemLabel?: string
}

/** Chooses how many. Its owner holds the number; a press only calls `onChange`. */
export const Counter = observer(function Counter({
  value,
  config: { min, max },
  onChange,
  disableDecrement = false,
  disableIncrement = false,
  isDisabled = false,
  itemLabel,
}: CounterProps) {
  const [pending, setPending] = useState<CounterLoadingState>(CounterLoadingState.None)
  // A second press may come before the first one is drawn.
  const latestPending = useRef(pending)
  const wait = (mark: CounterLoadingState) => {
    latestPending.current = mark
    setPending(mark)
  }

  const step = async (next: number, mark: CounterLoadingState = CounterLoadingState.Change) => {
    if (latestPending.current & mark) return
    try {
      const change = onChange(next)
      if (!change) return
      wait(mark)
      await change
    } catch (error) {
      Logger.error('Failed to change a count', { error })
    }
    wait(CounterLoadingState.None)
  }
  const decrease = useStableHandler(
    () => void step(Math.max(value - 1, min), CounterLoadingState.Decrement),
  )
  const increase = useStableHandler(
    () => void step(Math.min(value + 1, max), CounterLoadingState.Increment),
  )

  const { counter } = st.components
  const spinButton = useSpinButton({
    label: itemLabel ? counter.accessibilityLabel({ itemLabel, value }) : counter.counter(),
    value,
    min,
    max,
    isDisabled,
    onStep(direction) {
      const isUp = direction === 'increment'
      if (!(isUp ? disableIncrement : disableDecrement)) return isUp ? increase() : decrease()
      const eventMsgContext = isUp ? counter.maximum() : counter.minimum()
      screenReader.announce(counter.counterLimitMsg({ eventMsgContext }))
    },
  })

  return (
    <View {...spinButton} style={styles.pill}>
      <StepButton
        icon="minus"
        testID="decreaseButton"
        isOff={disableDecrement || value === min}
        isDisabled={isDisabled}
        isPending={Boolean(pending & CounterLoadingState.Decrement)}
        onPress={decrease}
      />
      <Text aria-hidden testID="counterValue" s16 w700 textCenter style={styles.value}>
        {value}
      </Text>
      <StepButton
        icon="plus"
        testID="increaseButton"
        isOff={disableIncrement || value === max}
        isDisabled={isDisabled}
        isPending={Boolean(pending & CounterLoadingState.Increment)}
        onPress={increase}
      />
    </View>
  )
})

type StepButtonProps = {
  icon: 'minus' | 'plus'
  testID: string
  isOff: boolean
  isDisabled: boolean
  isPending: boolean
  onPress: () => void
}

/** For fingers; readers and keyboards change the counter as a whole. */
const StepButton = memo(function StepButton({
  icon,
  testID,
  isOff,
  isDisabled,
  isPending,
  onPress,
}: StepButtonProps) {
  return (
    <HapticPressable
      aria-hidden
      tabIndex={-1}
      testID={testID}
      isDisabled={isOff || isDisabled}
      onPress={onPress}
      style={styles.button}
    >
      {isPending ? (
        <ActivityIndicator size="small" color={ThemeColors.contentSecondary} />
      ) : (
        <GlyphIconWrapper
          icon={icon}
          size={16}
          color={isOff ? ThemeColors.accentBlueLowContrast : ThemeColors.accentBluePrimary}
        />
      )}
    </HapticPressable>
  )
})

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    borderRadius: 48,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
  },
  value: { minWidth: 24 },
})
