import { ScrollView, View } from 'react-native';

import type { PictureFile } from '@/assets/picture';

import { useTheme } from '../theme';
import { ansSeal, cardFooter, companyLogo, Images, onboardingImages, Picture, Text } from '.';

type Branch = { [key: string]: PictureFile | Branch };

const isFile = (entry: PictureFile | Branch): entry is PictureFile => 'source' in entry;
const list = (branch: Branch, path = ''): [string, PictureFile][] =>
  Object.entries(branch).flatMap(([key, entry]) =>
    isFile(entry) ? [[path + key, entry]] : list(entry, `${path}${key}.`),
  );

export default function PictureGallery() {
  const { colors } = useTheme();
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 24, backgroundColor: colors.PRIMARY_MAIN }}>
      {list({ companyLogo, ansSeal, cardFooter, onboardingImages, ...Images }).map(([name, image]) => (
        <View key={name}>
          <Text size={12}>
            {name} {image.width} × {image.height}
          </Text>
          <Picture image={image} />
        </View>
      ))}
    </ScrollView>
  );
}
