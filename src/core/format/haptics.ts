export { Haptics as HapticFeedback } from '@/platform/haptics';
