import type { AppSettings } from './types'

/** No page can open the browser's settings. */
export const appSettings: AppSettings = { canOpen: false, open: async () => undefined }
