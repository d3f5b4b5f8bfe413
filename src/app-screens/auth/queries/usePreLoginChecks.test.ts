import { renderHook, waitFor } from '@testing-library/react-native'

import { DeepLinkHelper } from '@/app-core/links/DeepLinkHelper'
import { LegacyDeepLinkType } from '@/app-core/links/legacyLinks'
import { StoreManager } from '@/app-core/persistence/StoreManager'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { startPlatform } from '@/testing/startPlatform'

import { usePreLoginChecks } from './usePreLoginChecks'

const platform = startPlatform()

test('a screen that opens late leaves the session alone that a link has begun', async () => {
  StoreManager.manage({ persisted: [], accountBound: [AuthenticatorHelper] })
  const query = new URLSearchParams({ token: platform.tokenOf(), apiHost: 'http://localhost:4000' })
  DeepLinkHelper.processUrl(`${LegacyDeepLinkType.Auth}?${query}`)
  AuthenticatorHelper.setUserOrgToken(platform.tokenOf())

  const { result } = renderHook(usePreLoginChecks)
  await waitFor(() => expect(result.current.isLoading).toBe(false))
  expect(AuthenticatorHelper.userOrgToken).toBe(platform.tokenOf())
})

test('one answer that fails strands nobody before the sign-in', async () => {
  AuthenticatorHelper.setUserOrgToken(null)
  await platform.spoil({ kind: 'error', status: 503, path: '/v1/supportedClients/*', times: 1 })
  const { result } = renderHook(usePreLoginChecks)
  await waitFor(() => expect(result.current.isLoading).toBe(false))
  expect(result.current.isConnected).toBe(false)
  await waitFor(() => expect(result.current.isConnected).toBe(true))
})
