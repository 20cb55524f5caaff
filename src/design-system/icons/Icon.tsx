import { onlineManager } from '@tanstack/react-query'
import { type ReactElement, useEffect, useState } from 'react'
import { View } from 'react-native'
import type { allIcons } from './drawing/allIcons'
import { loadNamedIcons, namedIcons } from './drawing/namedIcons'
import type { IconProps } from './drawing/types'

export type IconName = keyof typeof allIcons
type Props = IconProps & { name: string }

function NamedIcon({ name, ...props }: Props) {
  const Drawn = Object.hasOwn(namedIcons, name) ? namedIcons[name] : undefined
  return Drawn ? <Drawn {...props} /> : null
}

/** Keeps the icon's place while it loads, so that nothing around it moves. */
const IconSpace = ({ width, height }: IconProps) => (
  <View style={{ width: width ?? height ?? 24, height: height ?? width ?? 24 }} />
)

/**
 * Leaves a space until the icons have loaded, and tries again when the connection is back: the first icon may
 * be the one in the message that there is no connection.
 */
function LateIcon(props: Props) {
  const [isLoaded, setIsLoaded] = useState(false)
  useEffect(() => {
    const load = () =>
      void loadNamedIcons().then(
        () => setIsLoaded(true),
        () => undefined,
      )
    load()
    return onlineManager.subscribe((isOnline) => isOnline && load())
  }, [])
  return isLoaded ? <NamedIcon {...props} /> : <IconSpace {...props} />
}

/** Renders an icon by its name. An unknown name renders nothing. */
export const Icon = (props: Props): ReactElement =>
  Object.hasOwn(namedIcons, props.name) ? <NamedIcon {...props} /> : <LateIcon {...props} />
