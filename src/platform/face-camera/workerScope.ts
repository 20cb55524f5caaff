// The detector was written for pages and looks for itself in their window, which a worker lacks.
Object.assign(globalThis, { window: globalThis })
