/** On phones the pager leaves horizontal swipes to a `SidewaysScrollView` inside it. */
export const sidewaysFirst = {}
