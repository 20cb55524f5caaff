/** Returns the extension in lower case, or the whole name if it has no dot. */
export const extensionOf = (fileName = '') => fileName.split('.').pop()?.toLowerCase() ?? ''
