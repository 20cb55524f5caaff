/** Phones shrink the text themselves. */
export const fitText = (_text: string, _width: number, _size: number) => ({})
