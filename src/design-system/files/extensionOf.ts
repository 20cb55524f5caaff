/** In lower case. A name without a dot is its own extension. */
export const extensionOf = (fileName = '') => fileName.split('.').pop()?.toLowerCase() ?? ''
