import { View } from 'react-native';

import { Text } from '../foundation/Text';
import { LongSectionList } from '.';

const sections = ['Manhã', 'Tarde', 'Noite'].map((title, part) => ({
  title,
  data: Array.from(
    { length: 40 },
    (_, row) => `${8 + part * 5 + Math.floor(row / 10)}h${String((row % 10) * 6).padStart(2, '0')}`,
  ),
}));

export default function LongSectionListGallery() {
  return (
    <View style={{ height: 480 }}>
      <LongSectionList
        sections={sections}
        keyExtractor={(hour) => hour}
        contentContainerStyle={{ padding: 24, gap: 12 }}
        renderItem={({ item }) => <Text>{item}</Text>}
      />
    </View>
  );
}
