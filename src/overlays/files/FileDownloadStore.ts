import { onlineManager } from '@tanstack/react-query'
import { type Instance, isAlive, types } from 'mobx-state-tree'
import { getDomainByUrl } from '@/foundation/helpers/plainText'
import { download } from '@/platform/downloads'
import { files } from '@/platform/files'
import { localPath } from './localPath'
import { WebViewManager } from './WebViewManager'

/** How long a downloaded document opens without a new download. */
const REUSED_MS = 3_600_000

export const FileMediaDownloadModel = types
  .model('FileMediaDownload', {
    hashId: types.identifier,
    url: types.string,
    fileName: types.string,
    jobId: types.maybe(types.number),
    /** Bytes written so far. */
    downloadProgress: types.maybe(types.number),
    status: types.optional(types.enumeration(['begin', 'processing', 'completed', 'error']), 'begin'),
    localFilePath: types.maybe(types.string),
  })
  .volatile(() => ({
    /** The server responded with an HTML page, which is the company's sign-in. */
    isRedirectSSO: false,
    completedAt: 0,
  }))
  .actions((self) => ({
    onBeginDownload(jobId: number) {
      self.status = 'processing'
      self.jobId = jobId
    },
    onProgressDownload(bytes: number) {
      self.downloadProgress = bytes
    },
    completeDownload(path: string) {
      if (self.isRedirectSSO) return
      self.status = 'completed'
      self.completedAt = Date.now()
      self.localFilePath = path
      self.jobId = undefined
    },
    onDownloadError() {
      self.status = 'error'
      self.jobId = undefined
      self.isRedirectSSO = false
    },
    onRedirectSSO() {
      self.isRedirectSSO = true
    },
    resetRedirectSSO() {
      self.isRedirectSSO = false
    },
  }))

type Entry = Instance<typeof FileMediaDownloadModel>
export type FileToDownload = { hashId: string; url: string; fileName: string }

let lastJob = 0

/** Runs the download and updates the entry until the job is aborted. */
async function run(entry: Entry, target: string, cookies: string, job: AbortController) {
  lastJob += 1
  const jobId = lastJob
  const report = (change: () => void) => {
    if (!job.signal.aborted && isAlive(entry)) change()
  }
  try {
    const status = await download({
      url: entry.url,
      path: target,
      headers: { Cookie: cookies },
      signal: job.signal,
      onBegin(contentType) {
        if (contentType?.includes('text/html')) {
          report(() => entry.onRedirectSSO())
          // Abort the job: its later reports would reset `isRedirectSSO`, and the viewer would start the
          // download again and again.
          job.abort()
          files.remove(target).catch(() => {})
        } else if (contentType) report(() => entry.onBeginDownload(jobId))
      },
      onProgress: (bytes) => report(() => entry.onProgressDownload(bytes)),
    })
    report(() => (status === 200 ? entry.completeDownload(target) : entry.onDownloadError()))
  } catch {
    report(() => entry.onDownloadError())
  }
}

/** All downloads with their progress, by `hashId`. */
export const FileDownloadStore = types
  .model('FileDownloadStore', { files: types.map(FileMediaDownloadModel) })
  .volatile(() => ({ jobs: new Map<string, AbortController>() }))
  .actions((self) => ({
    entryOf(file: FileToDownload) {
      return self.files.get(file.hashId) ?? self.files.put(file)
    },
    /** Forgets the download, but keeps the file on the device. */
    refreshFile(hashId: string) {
      self.jobs.get(hashId)?.abort()
      self.jobs.delete(hashId)
      self.files.delete(hashId)
    },
    /** Clears all downloads at sign-out, because the next user has to request each file from the server. */
    reset() {
      for (const job of self.jobs.values()) job.abort()
      self.jobs.clear()
      self.files.clear()
    },
  }))
  .actions((self) => ({
    /**
     * Call before a document opens: it may have changed on the server since its download. Without a connection,
     * the earlier version is better than none.
     */
    forgetOld(hashId: string) {
      const { completedAt } = self.files.get(hashId) ?? {}
      if (completedAt && Date.now() - completedAt > REUSED_MS && onlineManager.isOnline())
        self.refreshFile(hashId)
    },
    /** Resolves once the download has started. Does not restart a running or completed download. */
    async handleDownloadFile(file: FileToDownload) {
      const { hashId, url } = file
      if (self.jobs.has(hashId)) return
      const job = new AbortController()
      self.jobs.set(hashId, job)
      const end = () => {
        if (self.jobs.get(hashId) === job) self.jobs.delete(hashId)
      }
      try {
        const entry = self.entryOf(file)
        const target = localPath(entry)
        if (entry.status === 'completed' && (await files.fileExists(target))) {
          entry.completeDownload(target)
          return end()
        }
        const host = getDomainByUrl(url)
        const cookies = host ? await WebViewManager.getCookies(host).catch(() => '') : ''
        if (job.signal.aborted) return end()
        run(entry, target, cookies, job).finally(end)
      } catch {
        end()
      }
    },
  }))

export const createFileDownloadStore = () => types.optional(FileDownloadStore, {})
