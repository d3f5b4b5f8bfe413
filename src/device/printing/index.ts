import { printToFileAsync } from 'expo-print'

import type { PrintToFile } from './types'

export const printToFile: PrintToFile = (document) => printToFileAsync(document)
