const PLAIN_COLOUR = /(stroke|fill)="(?!none)[a-z0-9#]+"/gi

/** Replaces all plain `fill` and `stroke` colors. Gradients and "none" stay. */
export const recolourSvg = (xml: string, colour: string) =>
  xml.replace(PLAIN_COLOUR, (_attribute, name: string) => `${name}="${colour}"`)
