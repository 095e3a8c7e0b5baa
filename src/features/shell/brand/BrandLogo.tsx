import { AppText } from '@/design';
export function BrandLogo(_: { width?: number; height?: number }) {
  return <AppText variant="heading2">کوروانتا</AppText>;
}
