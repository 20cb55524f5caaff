/** On phones the pager leaves such a move to what scrolls. */
export const sidewaysFirst = {}
