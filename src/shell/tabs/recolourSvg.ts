const PLAIN_COLOUR = /(stroke|fill)="(?!none)[a-z0-9#]+"/gi

/** Gives every plainly coloured line and surface one colour; gradients and "none" stay. */
export const recolourSvg = (xml: string, colour: string) =>
  xml.replace(PLAIN_COLOUR, (_attribute, name: string) => `${name}="${colour}"`)
