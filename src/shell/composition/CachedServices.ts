// The query keys with the functions that update their cached data, for `import * as CachedServices from …`.
// Nothing in the app reads this module, so a new area need not be added.
export * from '@/features/feed/queries/feedQueryKeys'
export * from '@/features/feed/queries/singlePlaceUpdaters'
export * from '@/features/groups-events/queries/eventQueryKeys'
export * from '@/features/groups-events/queries/groupQueryKeys'
export * from '@/features/groups-events/queries/singlePlaceUpdaters'
export * from '@/features/profiles/queries/userQueryKeys'
export * from '@/features/wiki/queries/wikiQueryKeys'
export * from '@/features/working-tools/queries/assetQueryKeys'
export * from '@/foundation/query/keys/galleryQueryKeys'
export { QueryKeysManager } from './QueryKeysManager'
