/** Converts a plain path to a file URL. Encodes "#" and "?" in file names, which would end the URL's path. */
export const fileUrl = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`
