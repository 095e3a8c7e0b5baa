import { useQuery } from '@tanstack/react-query';
import axios from 'axios';
import { Text } from 'react-native';

/** Shows one word after an answer, to compare the home screen with. */
export default function OneWord() {
  const { data } = useQuery({
    queryKey: ['version'],
    queryFn: () => axios.get('http://localhost:8790/api/public/app/version'),
  });
  return data ? <Text testID="answered">رسید</Text> : <Text testID="waiting">…</Text>;
}
