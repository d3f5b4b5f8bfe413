import { delay } from '@quillon/time/delay'

import { MINUTE_IN_MS } from '@/app-core/time/constants'
import { smsCodeService } from '@/device/sms-code'

type CodeListener = (code: string | null) => void

/**
 * What Android phones do for a sign-in by themselves: they offer their own number, and read the code
 * out of the message. Where they can't, the rider types both.
 */
export class AndroidPhoneHelperClass {
  readonly ENABLED = smsCodeService.isSupported
  readonly OTP_REGEX = /\d{5,6}/
  readonly PHONE_NUMBER_HINT_TIMEOUT_MS = 5000
  readonly CLEANUP_TIMEOUT_MS = 5 * MINUTE_IN_MS

  otpListener: { remove: () => void } | null = null
  phoneNumberHint: string | null = null
  private readonly verificationCodeListeners: CodeListener[] = []
  private lastCode: string | null = null
  private cleanupTimer?: ReturnType<typeof setTimeout>

  get verificationCode() {
    return this.lastCode
  }

  set verificationCode(code: string | null) {
    this.lastCode = code
    for (const listener of this.verificationCodeListeners) listener(code)
  }

  addVerificationCodeListener(listener: CodeListener) {
    this.verificationCodeListeners.push(listener)
  }

  removeVerificationCodeListener(listener: CodeListener) {
    const index = this.verificationCodeListeners.indexOf(listener)
    if (index >= 0) this.verificationCodeListeners.splice(index, 1)
  }

  /** What the platform ends its message with, so that the phone hands the message to this app. */
  async getAppHash(): Promise<string | undefined> {
    if (!this.ENABLED) return undefined
    try {
      const [hash] = await smsCodeService.getAppHashes()
      await this.startOtpListener()
      return hash
    } catch {
      return undefined
    }
  }

  async startOtpListener(): Promise<void> {
    if (!this.ENABLED) return
    this.cleanup()
    this.otpListener = await smsCodeService.listen((message) => {
      const code = this.OTP_REGEX.exec(message)?.[0]
      if (code) this.verificationCode = code
    })
    // Only the latest listener's time counts, or a code asked for again would go unread.
    clearTimeout(this.cleanupTimer)
    this.cleanupTimer = setTimeout(() => this.cleanup(), this.CLEANUP_TIMEOUT_MS)
  }

  cleanup() {
    clearTimeout(this.cleanupTimer)
    this.otpListener?.remove()
    this.otpListener = null
  }

  async getPhoneNumberHint(): Promise<string | undefined> {
    if (!this.ENABLED) return undefined
    if (this.phoneNumberHint) return this.phoneNumberHint
    try {
      this.phoneNumberHint = await Promise.race([
        smsCodeService.askForOwnNumber(),
        delay(this.PHONE_NUMBER_HINT_TIMEOUT_MS).then(() => null),
      ])
    } catch {
      // The rider has closed the picker.
    }
    return this.phoneNumberHint ?? undefined
  }
}

export const AndroidPhoneHelper = new AndroidPhoneHelperClass()
