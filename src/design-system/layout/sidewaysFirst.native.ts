/** On phones the pager leaves horizontal swipes to a scroll view inside it. */
export const sidewaysFirst = {}
