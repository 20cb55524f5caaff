import type { ReactNode } from 'react'

/** One component of the design system, shown in its states. */
export type CatalogueEntry = { name: string; render: () => ReactNode }
