const colours = { green: 32, red: 31 }

/** A coloured line for developers; silent in the shipped app. */
export function devLog(colour: keyof typeof colours, ...parts: unknown[]) {
  if (typeof __DEV__ !== 'undefined' && __DEV__) {
    console.log(`\u001b[${colours[colour]}m${parts.join(' ')}\u001b[0m`)
  }
}
