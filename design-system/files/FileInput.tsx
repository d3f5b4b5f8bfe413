import { useRef } from 'react'
import { StyleSheet } from 'react-native'

import {
  ACCEPTED_FILE_UPLOAD_MIME_TYPES,
  type FileResponse,
} from '@quillon/http-client-utils/files'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { pickFile } from '@/device/file-picker'
import type { PickedFile } from '@/device/file-picker/types'
import { st } from '@/locales'

import { GlyphIconWrapper } from '../icons/GlyphIconWrapper'
import { InputButton, type InputButtonProps } from '../inputs/InputButton'
import { useStableHandler } from '../pressables/useStableHandler'
import { ThemeColors } from '../theme/ThemeColors'

export type Upload = (file: PickedFile) => Promise<FileResponse>

export type FileInputProps = Omit<InputButtonProps, 'value' | 'onPress' | 'leftSlot'> & {
  value?: FileResponse | null
  onChange?: (file: FileResponse) => void
  upload: Upload
  /** Hears of each upload, which ends once its file is the value, and fails when there is none. */
  onUploadStart?: (upload: Promise<void>) => void
  uploading?: boolean
}

/** Has a file picked and uploaded, and holds the platform's record of it. */
export function FileInput({
  value,
  onChange,
  upload,
  onUploadStart,
  uploading = false,
  ...rest
}: FileInputProps) {
  const picks = useRef({ count: 0, latestStored: 0 })
  // An upload takes time, in which the rider fills other fields of the same owner.
  const report = useStableHandler((file: FileResponse) => onChange?.(file))

  const store = async (file: PickedFile) => {
    const number = ++picks.current.count
    const stored = await upload(file)
    // A later pick counts, even when its upload ended first.
    if (number < picks.current.latestStored) return
    picks.current.latestStored = number
    report(stored)
  }
  const pick = async () => {
    try {
      const file = await pickFile(ACCEPTED_FILE_UPLOAD_MIME_TYPES)
      if (!file) return
      const storing = store(file)
      onUploadStart?.(storing)
      await storing
    } catch (error) {
      Logger.error('Error while selecting file', { error })
      ErrorHelper.displayErrorAlert(error)
    }
  }

  const isInert = rest.isDisabled || rest.readOnly
  return (
    <InputButton
      {...rest}
      value={uploading ? st.common.uploading() : value?.name}
      onPress={() => void pick()}
      leftSlot={
        <GlyphIconWrapper
          icon="file"
          size={18}
          color={isInert ? ThemeColors.contentTertiary : undefined}
          pointerEvents="none"
          style={styles.icon}
        />
      }
    />
  )
}

const styles = StyleSheet.create({
  icon: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
})
