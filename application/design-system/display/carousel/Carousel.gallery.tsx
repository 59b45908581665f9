import { ScrollView, View } from 'react-native';

import { Text } from '../../foundation/Text';
import { useTheme, type ThemeColor } from '../../theme';
import { Carousel } from './Carousel';

const items: [height: number, color: ThemeColor][] = [
  [120, 'PRIMARY_INFO_SHADES'],
  [220, 'ORANGE_LIGHT_10'],
  [160, 'GREEN_BACKGROUND'],
];

export default function CarouselGallery() {
  const { colors } = useTheme();
  const box = ([height, color]: (typeof items)[number]) => (
    <View style={{ height, borderRadius: 8, padding: 16, backgroundColor: colors[color] }}>
      <Text>{height} pontos</Text>
    </View>
  );
  return (
    <ScrollView contentContainerStyle={{ paddingVertical: 16, gap: 16, backgroundColor: colors.WHITE }}>
      <Carousel data={items} renderComponent={box} initialAnimateHeight={120} />
      <Text center>segue a altura</Text>
      <Carousel data={items} renderComponent={box} largestHeight autoPlay loop bulletTheme="dark" />
      <Text center>anda sozinho</Text>
      <Carousel data={items.slice(0, 1)} renderComponent={box} />
      <Text center>um só</Text>
    </ScrollView>
  );
}
