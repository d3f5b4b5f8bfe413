import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { Button } from '@/design-system/buttons/Button'
import { NavigationScreenHeaderButton } from '@/design-system/headers/NavigationScreenHeaderButton'
import { column } from '@/design-system/layout/column'
import { PageIndicators } from '@/design-system/pages/PageIndicators'
import { Pager, type PagerControl } from '@/design-system/pages/Pager'
import { Spinner } from '@/design-system/states/Spinner'
import { Heading } from '@/design-system/text/Heading'
import { st } from '@/locales'

import { PageContainer } from './PageContainer'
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
  const pager = useRef<PagerControl>(null)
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
      <Pager
        ref={pager}
        pageCount={steps.length}
        onPageChange={setCurrentIndex}
        style={styles.pager}
      >
        {(index, width) => {
          const { id, title, text, source, altText } = steps[index]!
          return (
            <PageContainer
              key={id}
              pageTitle={title}
              description={text}
              imageSource={source}
              imageAltText={altText}
              isFocused={index === currentIndex}
              width={width}
            />
          )
        }}
      </Pager>
      <View style={styles.footer}>
        <PageIndicators
          pageCount={steps.length}
          currentPage={currentIndex}
          style={styles.indicators}
        />
        <Button
          // A new button on the last page ignores the next quick tap, which was meant for "Next".
          key={String(isLast)}
          text={isLast ? st.screens.onBoarding.finishButton() : st.screens.onBoarding.nextButton()}
          onPress={() => {
            if (isLast) onFinish()
            else pager.current?.goTo(currentIndex + 1)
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
  indicators: { gap: 20 },
  footer: { ...column, gap: 24, paddingVertical: 16 },
})
