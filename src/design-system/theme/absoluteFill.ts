/** Covers the parent. A plain object: animated views take it as well, and it can be spread into other styles. */
export const absoluteFill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const
