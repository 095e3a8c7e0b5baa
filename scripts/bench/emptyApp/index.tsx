import { Text } from 'react-native';

/** What the stack costs before an app is written: the measure of the sign-in screen. */
export default function EmptyPage() {
  return <Text testID="empty-page">خالی</Text>;
}
