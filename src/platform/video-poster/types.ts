/** Draws a still picture from the beginning of a video; rejects when the video cannot be read. */
export type MakeVideoPoster = (address: string) => Promise<VideoPoster>

/** Deletes the pictures that were drawn; never rejects. */
export type RemoveVideoPosters = (posters: VideoPoster[]) => Promise<void>

export type VideoPoster = { uri: string; width: number; height: number }
