/*
 * Eye whose outline stops at the lower right, where a magnifier sits.
 */
import { lineIcon } from './drawing/createIcon'

export const EyeOtherIcon = lineIcon(
  'M10 12a2 2 0 1 0 4 0a2 2 0 0 0-4 0M12 18q-.492 0-.97-.05Q6.271 17.452 3 12q3.6-6 9-6q5.197 0 8.727 5.558M15 18a3 3 0 1 0 6 0a3 3 0 1 0-6 0m5.2 2.2L22 22',
)
