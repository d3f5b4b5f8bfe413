import { useQuery } from '@tanstack/react-query'

import { riderAppSettingsQuery } from './riderAppSettingsQuery'
import { untilAnswered } from '../queries/untilAnswered'

/** How the organisation wants its rider app; nothing is asked without one. */
export const useGetAppSettings = (organizationId: string | undefined, { enabled = true } = {}) =>
  useQuery({
    ...riderAppSettingsQuery(organizationId ?? ''),
    ...untilAnswered(),
    enabled: enabled && Boolean(organizationId),
  })
