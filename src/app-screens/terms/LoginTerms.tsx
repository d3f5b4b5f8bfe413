import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { ExternalLink, LinkVariant } from './ExternalLink'
import { TAVRO_PRIVACY_POLICY, TAVRO_TERMS_OF_USE } from './rules/defaultTerms'

type Props = {
  /** An organisation may lack either page; the maker's stands in for it. */
  terms: { termsOfUseUrl?: string; privacyPolicyUrl?: string }
  containerStyle?: StyleProp<ViewStyle>
}

/** What a rider agrees to by going on. One link may come to stand right below the other. */
export const LoginTerms = ({ terms, containerStyle }: Props) => (
  <View style={[styles.line, containerStyle]}>
    <Text variant="smSecondary" style={!containerStyle && styles.centred}>
      {st.screens.login.standardTerms()}{' '}
    </Text>
    <ExternalLink
      text={st.screens.login.termsOfUse()}
      href={terms.termsOfUseUrl || TAVRO_TERMS_OF_USE}
      hitSlop={{ top: 14, bottom: 2 }}
      variant={LinkVariant.Small}
    />
    <Text variant="smSecondary"> {st.common.conjunction()} </Text>
    <ExternalLink
      text={st.screens.login.privacyPolicy()}
      href={terms.privacyPolicyUrl || TAVRO_PRIVACY_POLICY}
      hitSlop={{ top: 2, bottom: 14 }}
      variant={LinkVariant.Small}
    />
  </View>
)

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 4,
    marginVertical: 24,
  },
  /** Shows where enlarged words need several lines. */
  centred: { textAlign: 'center' },
})
