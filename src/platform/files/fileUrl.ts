/** The address of a plain path. File names may hold "#" and "?", which would end the path of an address. */
export const fileUrl = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`
