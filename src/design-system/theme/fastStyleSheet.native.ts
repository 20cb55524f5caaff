// Phones have no style sheet to speed up.
export {}
