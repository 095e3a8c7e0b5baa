import { FlatList, Text } from 'react-native';

const rows = Array.from({ length: 2_000 }, (_, index) => `کالای شمارهٔ ${index + 1}`);

/** A long list of plain texts, to compare the products list with. */
export default function PlainList() {
  return (
    <FlatList
      testID="plain-list"
      data={rows}
      keyExtractor={row => row}
      renderItem={({ item }) => <Text style={{ height: 48 }}>{item}</Text>}
      style={{ height: '100%' }}
    />
  );
}
