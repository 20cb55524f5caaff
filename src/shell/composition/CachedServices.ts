// Everything that edits cached server data, as one namespace: `import * as CachedServices from …`. What a key
// module exports besides its factory (its cache updaters) joins by itself.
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
