import { lazy, type ReactElement, Suspense } from 'react'
import type { allIcons } from './drawing/allIcons'
import { loadNamedIcons, namedIcons } from './drawing/namedIcons'
import type { IconProps } from './drawing/types'

export type IconName = keyof typeof allIcons
type Props = IconProps & { name: string }

function NamedIcon({ name, ...props }: Props) {
  const Drawn = Object.hasOwn(namedIcons, name) ? namedIcons[name] : undefined
  return Drawn ? <Drawn {...props} /> : null
}

const LateIcon = lazy(() => loadNamedIcons().then(() => ({ default: NamedIcon })))

/** An icon known only by its name. A name outside the set draws nothing. */
export const Icon = (props: Props): ReactElement =>
  Object.hasOwn(namedIcons, props.name) ? (
    <NamedIcon {...props} />
  ) : (
    <Suspense fallback={null}>
      <LateIcon {...props} />
    </Suspense>
  )
