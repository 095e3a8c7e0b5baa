import { useQuery } from '@tanstack/react-query';
import axios from 'axios';
import { Text } from 'react-native';

/** What an answer costs before anything is made of it: the measure of home. */
export default function OneWord() {
  const { data } = useQuery({
    queryKey: ['version'],
    queryFn: () => axios.get('http://localhost:8790/api/public/app/version'),
  });
  return data ? <Text testID="answered">رسید</Text> : <Text testID="waiting">…</Text>;
}
