/** Returns the top of a picture file as a PNG in base64. Its height is at most `ratio` times its width. */
export type CutTop = (path: string, ratio: number) => Promise<string>
