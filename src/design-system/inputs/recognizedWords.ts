/**
 * Removes the sign that stands for dictated words until an iPhone has recognized them. It can stay in the text, and
 * other phones show it as a box.
 */
export const recognizedWords = (text: string) => text.replace(/\ufffc/g, '')
