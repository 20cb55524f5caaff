/** Not needed on phones, which support `adjustsFontSizeToFit`. */
export const fitText = (_text: string, _width: number, _size: number) => ({})
