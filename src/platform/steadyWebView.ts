/** A style for web views. Without it Android crashes if a screen with one closes during its transition. */
export const STEADY = { opacity: 0.99, overflow: 'hidden' } as const
