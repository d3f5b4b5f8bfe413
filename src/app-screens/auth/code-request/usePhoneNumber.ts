import { useEffect, useState } from 'react'

import { AndroidPhoneHelper } from './AndroidPhoneHelper'
import { getFirstPhoneNumber } from './getFirstPhoneNumber'

type Known = {
  /** What the rider has typed on an earlier visit. */
  typed: string | undefined
  country: string | null | undefined
}

/** The number that is being typed, with what the field starts from. */
export function usePhoneNumber({ typed, country }: Known) {
  /** A field takes its text only once, so another start makes another field. */
  const [start, setStart] = useState<{ id: 'direct' | 'hint'; text: string } | undefined>(
    typed ? { id: 'direct', text: typed } : undefined,
  )
  const [phoneNumber, setPhoneNumber] = useState(typed ?? '')

  useEffect(() => {
    // The phone's own number is no news to who has typed another.
    if (typed) return
    const begin = (id: 'direct' | 'hint', text: string) => {
      setStart((present) => (id === 'direct' && present ? present : { id, text }))
      setPhoneNumber((present) => (id === 'direct' && present ? present : text))
    }
    void getFirstPhoneNumber(country).then((text) => begin('direct', text))
    void AndroidPhoneHelper.getPhoneNumberHint().then((hint) => hint && begin('hint', hint))
    // The step keeps what it opened with.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [])

  return { start, phoneNumber, setPhoneNumber }
}
