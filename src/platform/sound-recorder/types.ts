export type Recording = {
  uri: string
  /** Browsers differ in what they record; without a type it is MPEG-4 sound. */
  type?: string
}

export interface RunningRecording {
  /** What has been recorded so far, in bytes. */
  size(): Promise<number>
  /** Lets go of the microphone, also when it rejects. */
  stop(): Promise<Recording>
}

/** Records what the microphone hears; rejects when it cannot be had. */
export type StartRecording = () => Promise<RunningRecording>
