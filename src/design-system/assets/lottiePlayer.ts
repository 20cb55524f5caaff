type Player = typeof import('lottie-web/build/player/lottie_light').default

let player: Promise<Player> | undefined

/** The player's code is fetched for the first animation; a failed fetch is tried again by the next one. */
export function loadPlayer() {
  player ??= import('lottie-web/build/player/lottie_light').then(
    (module) => module.default,
    (error) => {
      player = undefined
      throw error
    },
  )
  return player
}
