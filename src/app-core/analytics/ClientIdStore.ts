import { keyValueStore } from '@/device/key-value-store'
import { randomId } from '@/device/random-id'

const key = 'client-id'

async function readOrMake(): Promise<string> {
  const known = await keyValueStore.read(key)
  if (known) return known
  const made = randomId()
  await keyValueStore.write(key, made)
  return made
}

let reading: Promise<string> | undefined

/** What this install is known by to the platform and the analytics service, whoever is signed in. */
export const ClientIdStore = {
  /** Callers share one answer, or the first two would each make an id. */
  getId(): Promise<string> {
    reading ??= readOrMake().catch((error) => {
      reading = undefined
      throw error
    })
    return reading
  },
}
