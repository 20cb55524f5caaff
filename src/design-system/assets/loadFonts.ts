/** The page's style sheet declares the fonts. */
export const loadFonts = async () => {}
