import type { ReactElement } from 'react'
import { allIcons } from './drawing/allIcons'
import type { IconComponent, IconProps } from './drawing/types'

export type IconName = keyof typeof allIcons

const icons: Readonly<Record<string, IconComponent>> = allIcons

/** An icon known only by its name. A name outside the set draws nothing. */
export function Icon({ name, ...props }: IconProps & { name: string }): ReactElement | null {
  const Drawn = Object.hasOwn(icons, name) ? icons[name] : undefined
  return Drawn ? <Drawn {...props} /> : null
}
