import type { ReactNode } from 'react'

import { AccessibleScreen } from '@/design-system/accessibility/AccessibleScreen'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'

export const GalleryPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <AccessibleScreen>
    <LargeTitleScrollView title={title} isDismissible>
      {children}
    </LargeTitleScrollView>
  </AccessibleScreen>
)
