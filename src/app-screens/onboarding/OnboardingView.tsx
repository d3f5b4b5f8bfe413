import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { Button } from '@/design-system/buttons/Button'
import { NavigationScreenHeaderButton } from '@/design-system/headers/NavigationScreenHeaderButton'
import { column } from '@/design-system/layout/column'
import { Spinner } from '@/design-system/states/Spinner'
import { Heading } from '@/design-system/text/Heading'
import { useReducedMotion } from '@/device/reduced-motion'
import { st } from '@/locales'

import { PageContainer } from './PageContainer'
import { PaginationIndicator } from './PaginationIndicator'
import { useOnboardingFlowState } from './queries/useOnboardingFlowState'

/** The rider guide, page by page. */
export const OnboardingView = observer(function OnboardingView({
  onFinish,
}: {
  onFinish: () => void
}) {
  const { steps, isLoading } = useOnboardingFlowState({
    organization: AuthenticatorHelper.organization,
  })
  const pager = useRef<ScrollView>(null)
  const isStill = useReducedMotion()
  const [width, setWidth] = useState(0)
  const [currentIndex, setCurrentIndex] = useState(0)
  const isLast = currentIndex >= steps.length - 1

  if (isLoading) {
    return (
      <View style={styles.loading}>
        <Heading numberOfLines={1}>{st.screens.account.riderGuide()}</Heading>
        <Spinner />
      </View>
    )
  }
  return (
    <>
      <View style={styles.header}>
        <NavigationScreenHeaderButton style={styles.back} buttonStyle={styles.transparent} />
        <Heading s18 w400 autoFocus={false} numberOfLines={1}>
          {st.screens.account.riderGuide()}
        </Heading>
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          if (width > 0) setCurrentIndex(Math.round(contentOffset.x / width))
        }}
        style={styles.pager}
      >
        {width > 0 &&
          steps.map(({ id, title, text, source, altText }, index) => (
            <PageContainer
              key={id}
              pageTitle={title}
              description={text}
              imageSource={source}
              imageAltText={altText}
              isFocused={index === currentIndex}
              width={width}
            />
          ))}
      </ScrollView>
      <View style={styles.footer}>
        <PaginationIndicator totalPages={steps.length} currentIndex={currentIndex} />
        <Button
          // A new button on the last page ignores the next quick tap, which was meant for "Next".
          key={String(isLast)}
          text={isLast ? st.screens.onBoarding.finishButton() : st.screens.onBoarding.nextButton()}
          onPress={() => {
            if (isLast) onFinish()
            else pager.current?.scrollTo({ x: (currentIndex + 1) * width, animated: !isStill })
          }}
        />
      </View>
    </>
  )
})

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  header: { minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 48 },
  back: { position: 'absolute', left: 0 },
  transparent: { backgroundColor: 'transparent' },
  pager: { flex: 1, marginTop: 8 },
  footer: { ...column, gap: 24, paddingVertical: 16 },
})
