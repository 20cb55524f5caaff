/** On a phone the release belongs to the view that was held. */
export const endHold = () => {}
