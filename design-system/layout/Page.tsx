import type { Ref } from 'react'
import { ScrollView, View, type ScrollViewProps, type ViewProps } from 'react-native'

import { useSafeAreaInsetsWithDefault } from './useSafeAreaInsetsWithDefault'

function usePageEnds(style: ViewProps['style']) {
  const { top, bottom } = useSafeAreaInsetsWithDefault({ top: 16 })
  return [{ paddingTop: top, paddingBottom: bottom }, style]
}

/** A screen without a title row. It keeps clear of the phone's own bars, unless its style says otherwise. */
export const Page = (props: ViewProps) => <View {...props} style={usePageEnds(props.style)} />

/** The same for what scrolls; a list takes it as its `renderScrollComponent`. */
export const ScrollingPage = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView {...props} contentContainerStyle={usePageEnds(props.contentContainerStyle)} />
)
