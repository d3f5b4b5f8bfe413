/** The only key that the bot check knows. */
export const BOT_CHECK_KEY = 'ferrow-sandbox-bot-check-key_00000000001'

/** The service's script, loaded for one key. It takes everybody for a person. */
export const botCheckScript = (loadedKey: string) => `
globalThis.grecaptcha = {
  enterprise: {
    ready: (run) => setTimeout(run, 200),
    execute: async (key, { action } = {}) => {
      if (key !== ${JSON.stringify(loadedKey)}) throw new Error('The script was loaded for another key')
      if (key !== ${JSON.stringify(BOT_CHECK_KEY)}) throw new Error('Invalid site key')
      if (!action) throw new Error('An action is needed')
      return 'person-' + crypto.getRandomValues(new Uint32Array(4)).join('')
    },
  },
}`
