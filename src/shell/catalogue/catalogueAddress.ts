/** True when the page was opened at the catalogue's address. */
export const catalogueAddress = () =>
  typeof location !== 'undefined' && /^\/catalogue(\/|$)/.test(location.pathname ?? '')
