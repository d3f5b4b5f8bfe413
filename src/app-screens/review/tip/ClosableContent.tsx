import type { ReactNode } from 'react'

import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import type { LoadedData } from '@/design-system/states/contentState'
import { LoadedContent } from '@/design-system/states/LoadedContent'

type Props<Data> = { query: LoadedData<Data>; children: (data: Data) => ReactNode }

/** A screen that needs its data to draw anything. Until they are there, it can at least be closed. */
export const ClosableContent = <Data,>({ query, children }: Props<Data>) =>
  query.data === undefined ? (
    <LargeTitleScrollView isDismissible showCloseButton>
      <LoadedContent query={query} />
    </LargeTitleScrollView>
  ) : (
    children(query.data)
  )
