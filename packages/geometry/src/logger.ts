import { Logger } from '@quillon/logging/Logger'

export const logger = Logger.build('Geography')
