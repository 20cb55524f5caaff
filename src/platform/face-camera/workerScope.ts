// The face detector registers itself on `window`, which a worker does not have.
Object.assign(globalThis, { window: globalThis })
