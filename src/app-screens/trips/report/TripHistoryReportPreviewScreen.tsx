import { StyleSheet, useWindowDimensions, View } from 'react-native'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { Button } from '@/design-system/buttons/Button'
import { ButtonText } from '@/design-system/buttons/ButtonText'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { LargeTitleScrollWrapper } from '@/design-system/scroll-screens/LargeTitleScrollWrapper'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { PdfView } from '@/device/pdf-view'
import { shareFile } from '@/device/sharing'
import { st } from '@/locales'

type Props = { fileUri: string; fileName: string }

/** Shows the printed report, and hands it to another app. */
export function TripHistoryReportPreviewScreen({ fileUri, fileName }: Props) {
  const texts = st.screens.myTrips
  const { isBusy, run } = useSingleRun()
  const { width } = useWindowDimensions()

  async function share() {
    try {
      await shareFile({
        uri: fileUri,
        mimeType: 'application/pdf',
        UTI: 'com.adobe.pdf',
        dialogTitle: fileName,
      })
    } catch (error) {
      Logger.error('Error while sharing trip history report', { error })
      ErrorHelper.displayErrorAlert(error)
    }
  }
  return (
    <LargeTitleScrollWrapper
      title={texts.tripHistoryReport()}
      useCollapsedHeader
      canDismiss
      style={styles.screen}
    >
      <PdfView uri={fileUri} scale={(width - 16) / width} style={styles.pages} />
      <ButtonWrapper>
        <Button isLoading={isBusy} onPress={() => void run(share)}>
          <View style={styles.label}>
            <GlyphIconWrapper
              icon="arrow-up-from-bracket"
              size={16}
              color={ThemeColors.contentInvertedPrimary}
            />
            <ButtonText>{texts.share()}</ButtonText>
          </View>
        </Button>
      </ButtonWrapper>
    </LargeTitleScrollWrapper>
  )
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  screen: { flex: 1, backgroundColor: ThemeColors.backgroundPrimary },
  pages: { flex: 1, backgroundColor: ThemeColors.backgroundSecondary },
})
