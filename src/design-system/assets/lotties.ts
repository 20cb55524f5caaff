import type { LottieDocument, LottieSource } from './lottieTypes'

/**
 * Loads the document on the first call and caches it. A failed load is not cached, so the next call tries
 * again.
 */
function once(load: () => Promise<{ default: unknown }>): LottieSource {
  let document: Promise<LottieDocument> | undefined
  return () => {
    document ??= load().then(
      (module) => module.default as LottieDocument,
      (error) => {
        document = undefined
        throw error
      },
    )
    return document
  }
}

/** Animations bundled with the app, for the `source` prop of `LottieView`. */
export const lotties = {
  bell: once(() => import('@/assets/lotties/bell.json')),
  copilot: once(() => import('@/assets/lotties/copilot.json')),
  createFeedLoading: once(() => import('@/assets/lotties/createFeedLoading.json')),
  createFeedProgressBar: once(() => import('@/assets/lotties/createFeedProgressBar.json')),
  errorBoundary: once(() => import('@/assets/lotties/errorBoundary.json')),
  error: once(() => import('@/assets/lotties/error.json')),
  expired: once(() => import('@/assets/lotties/expired.json')),
  faceRecognition: once(() => import('@/assets/lotties/faceRecognition.json')),
  loading: once(() => import('@/assets/lotties/loading.json')),
  loginFailed: once(() => import('@/assets/lotties/loginFailed.json')),
  mediaPermission: once(() => import('@/assets/lotties/mediaPermission.json')),
  noInternet: once(() => import('@/assets/lotties/noInternet.json')),
  notFound: once(() => import('@/assets/lotties/notFound.json')),
  notPermission: once(() => import('@/assets/lotties/notPermission.json')),
  preapareMask: once(() => import('@/assets/lotties/preapareMask.json')),
  success: once(() => import('@/assets/lotties/success.json')),
  successLinear: once(() => import('@/assets/lotties/successLinear.json')),
  systemUpdate: once(() => import('@/assets/lotties/systemUpdate.json')),
  warning: once(() => import('@/assets/lotties/warning.json')),
}
