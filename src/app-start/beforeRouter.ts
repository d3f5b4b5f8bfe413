import { DeepLinkHelper } from '@/app-core/links/DeepLinkHelper'
import { Logger } from '@/app-core/logging/Logger'

// The router's modules read the page's address while they load.
Logger.init()
DeepLinkHelper.processWebUrl()
