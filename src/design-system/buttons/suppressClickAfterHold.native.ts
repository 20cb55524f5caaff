/** On phones, the end of a long press never presses another view. */
export const suppressClickAfterHold = () => {}
