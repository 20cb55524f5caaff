type Player = typeof import('lottie-web/build/player/lottie_light').default

let player: Promise<Player> | undefined

/** Loads lottie-web when the first animation is shown. After a failed load, the next call tries again. */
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
