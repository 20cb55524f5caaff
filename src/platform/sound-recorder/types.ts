export type Recording = {
  uri: string
  /** The MIME type, which depends on the browser. Without it the recording is MPEG-4 audio. */
  type?: string
}

export interface RunningRecording {
  /** The size of the recording so far, in bytes. */
  size(): Promise<number>
  /** Releases the microphone, even if it rejects. */
  stop(): Promise<Recording>
}

/** Starts a recording. Rejects if the microphone is not available. */
export type StartRecording = () => Promise<RunningRecording>
