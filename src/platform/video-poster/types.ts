/** Draws a still picture from the beginning of a video; rejects when the video cannot be read. */
export type MakeVideoPoster = (address: string) => Promise<VideoPoster>

export type VideoPoster = { uri: string; width: number; height: number }
