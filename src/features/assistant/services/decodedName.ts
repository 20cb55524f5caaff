import { withoutDirections } from '@/foundation/helpers/plainText'

/** Decodes a file name, which phones upload with URL encoding. A name with a stray "%" stays unchanged. */
export const decodedName = (name: string) => {
  try {
    return withoutDirections(decodeURIComponent(name))
  } catch {
    return withoutDirections(name)
  }
}
