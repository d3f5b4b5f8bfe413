import { useQuery } from '@tanstack/react-query'

import { riderAppSettingsQuery } from './riderAppSettingsQuery'
import { askedAgain } from '../queries/askedAgain'

/** How the organisation wants its rider app; nothing is asked without one. */
export const useGetAppSettings = (organizationId: string | undefined, { enabled = true } = {}) =>
  useQuery({
    ...riderAppSettingsQuery(organizationId ?? ''),
    ...askedAgain,
    enabled: enabled && Boolean(organizationId),
  })
