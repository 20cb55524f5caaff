/** Whether the page was opened at the URL of the catalogue. */
export const catalogueAddress = () =>
  typeof location !== 'undefined' && /^\/catalogue(\/|$)/.test(location.pathname ?? '')
