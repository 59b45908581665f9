import { Image, View } from 'react-native';

import { createStyles, Text, Title, type onboardingImages } from '@/design-system';

interface Props {
  title: string;
  text: string;
  image: (typeof onboardingImages)['onboardingStep1'];
  /** Whether screen readers are led to this element. */
  isStart: boolean;
}

export function StepsLayout({ title, text, image, isStart }: Props) {
  const Heading = isStart ? Title : Text;
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <Image aria-hidden source={image.source} resizeMode="cover" style={styles.image} />
      <View style={styles.texts}>
        <Heading center size={20} weight={600} color="GRAY_DARK" role="heading">
          {title}
        </Heading>
        <Text center size={16} color="GRAY_DARK">
          {text}
        </Text>
      </View>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  page: { flex: 1, paddingTop: 32, backgroundColor: colors.PRIMARY },
  image: { flex: 1, width: '100%', height: undefined },
  texts: { gap: 8, paddingTop: 16, paddingHorizontal: 16, backgroundColor: colors.WHITE },
}));
