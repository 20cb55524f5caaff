const COLORS = ['#0052CC', '#0078D4', '#36B37E', '#FF5630', '#6554C0', '#00B8D9', '#FF8B00', '#17394D']

/** The same name has the same colour everywhere. */
export function getAvatarColor(name: string) {
  let hash = 0
  for (let index = 0; index < name.length; index++) hash = (hash * 31 + name.charCodeAt(index)) >>> 0
  return COLORS[hash % COLORS.length]
}
