/** Covers the parent. A plain object, so that animated views accept it and other styles can spread it. */
export const absoluteFill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const
