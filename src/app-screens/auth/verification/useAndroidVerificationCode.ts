import { useEffect, useState } from 'react'

import { AndroidPhoneHelper } from '../code-request/AndroidPhoneHelper'

/** The code that the phone has read out of a message while the caller's screen shows. */
export function useAndroidVerificationCode() {
  const [code, setCode] = useState<string | null>(null)
  useEffect(() => {
    AndroidPhoneHelper.addVerificationCodeListener(setCode)
    return () => {
      AndroidPhoneHelper.removeVerificationCodeListener(setCode)
      AndroidPhoneHelper.cleanup()
    }
  }, [])
  return code
}
