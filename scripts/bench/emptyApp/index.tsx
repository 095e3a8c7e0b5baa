import { Text } from 'react-native';

/** An empty page, to compare the sign-in screen with. */
export default function EmptyPage() {
  return <Text testID="empty-page">خالی</Text>;
}
