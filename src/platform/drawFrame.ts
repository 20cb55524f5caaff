type Size = { width: number; height: number }

/** Captures the current frame of a video as a JPEG that is no larger than `largest`. */
export async function drawFrame(video: HTMLVideoElement, largest?: Size, quality = 0.92) {
  const { videoWidth, videoHeight } = video
  if (!videoWidth) throw new Error('The video has no picture yet')
  const scale = largest ? Math.min(1, largest.width / videoWidth, largest.height / videoHeight) : 1
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(videoWidth * scale)
  canvas.height = Math.round(videoHeight * scale)
  canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height)
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality))
  if (!blob) throw new Error('The video shows no picture')
  return { blob, width: canvas.width, height: canvas.height }
}
