import { Stack } from 'expo-router'
import { renderRouter } from 'expo-router/testing-library'

import { ModalsLayout } from './ModalsLayout'

const Page = () => null

test.each([
  ['/modals/date-time', '/modals/date-time'],
  ['/modals/trips', '/select-organization'],
])('without a session %s leads to %s', (initialUrl, path) => {
  const app = renderRouter(
    {
      _layout: () => <Stack />,
      'select-organization': Page,
      'modals/_layout': ModalsLayout,
      'modals/date-time': Page,
      'modals/trips/index': Page,
      'modals/trips/[type]/[id]/cancel': Page,
      'modals/trip-navigator/[type]/[id]/details': Page,
    },
    { initialUrl },
  )
  expect(app.getPathname()).toBe(path)
})
