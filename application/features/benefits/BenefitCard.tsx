import { useState } from 'react';
import { Image, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, createStyles, CustomCard, Text, useLargeLetters } from '@/design-system';

import type { BenefitItem } from './benefitsFor';

export function BenefitCard({
  image,
  title,
  description,
  onPress,
  buttonText = t('COMMON.ACCESS'),
  buttonIcon = 'arrow-right-filled',
}: BenefitItem) {
  const styles = useStyles();
  const isStacked = useLargeLetters();
  const [isBusy, setIsBusy] = useState(false);
  const press = () => {
    setIsBusy(true);
    void onPress().finally(() => setIsBusy(false));
  };
  return (
    <CustomCard style={[styles.card, isStacked && styles.stacked]}>
      <View style={isStacked ? styles.above : styles.half}>
        <Image aria-hidden source={image.source} resizeMode="cover" style={styles.picture} />
      </View>
      <View style={[!isStacked && styles.half, styles.texts]}>
        <Text role="heading" size={18} weight={600} color="GRAY_DARK">
          {title}
        </Text>
        <Text color="GRAY_TEXT" lineHeight={20}>
          {description}
        </Text>
        <Button
          edge="left"
          icon={buttonIcon}
          loading={isBusy}
          aria-label={`${buttonText}: ${title}`}
          onPress={press}
          style={styles.button}
        >
          {buttonText}
        </Button>
      </View>
    </CustomCard>
  );
}

const useStyles = createStyles(() => ({
  card: { flexDirection: 'row', padding: 0, overflow: 'hidden' },
  stacked: { flexDirection: 'column' },
  half: { flex: 1 },
  above: { height: 150 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  texts: { gap: 8, minHeight: 168, padding: 16, paddingBottom: 8 },
  // it may reach to the card's edge: there "Simular plano" fits on one line
  button: { alignSelf: 'flex-start', marginTop: 'auto', marginRight: -16, maxWidth: '120%' },
}));
