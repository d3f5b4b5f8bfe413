import type { ReactNode } from 'react'

import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import type { LoadedData } from '@/design-system/states/contentState'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

type Props<Data> = { query: LoadedData<Data>; children: (data: Data) => ReactNode }

/** A tip that needs its data to show anything. Until they are there, its screen can at least be closed. */
export const ClosableContent = <Data,>({ query, children }: Props<Data>) =>
  query.data === undefined ? (
    <LargeTitleScrollView title={st.screens.tip.addATipTitle()} isDismissible showCloseButton>
      <LoadedContent query={query} />
    </LargeTitleScrollView>
  ) : (
    children(query.data)
  )
