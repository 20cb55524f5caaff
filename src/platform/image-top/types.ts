/**
 * The top part of a picture, in its full width and no higher than `ratio` times that: the content of a PNG file in
 * base64. Takes the path of a file.
 */
export type CutTop = (path: string, ratio: number) => Promise<string>
