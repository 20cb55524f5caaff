export { useOneCall } from '@/foundation/hooks/useOneCall'
