import { useState } from 'react';
import { Animated, Pressable, ScrollView, View } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, Icon, Text, Title, useTheme } from '@/design-system';

import { CardsHolder } from '../../components/CardsHolder';
import { Info } from '../../components/Info';
import type { OfflineCard, UserCardRecord } from '../../types';
import { useCardBackground } from '../../useCardBackground';
import type { UserCardController } from './useUserCardController';

interface Props extends Omit<UserCardController, 'data'> {
  data: UserCardRecord[];
}

const HALF = 0.55;

/** Says that there is no network, and has the card ready all the same. */
export function OfflineScreen({ data, ...props }: Props) {
  const styles = useStyles();
  const backgroundColor = useCardBackground();
  const canShow = data.length > 0 && !(data[0] as OfflineCard).flTitularSemDireito;
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      <ScrollView
        style={canShow && styles.aboveTheDrawer}
        contentContainerStyle={styles.message}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.circle}>
          <Icon name="signal-cellular-connected" size={24} color={backgroundColor} />
        </View>
        <Title size={20} lineHeight={28} weight={600} color="WHITE">
          {t('USER_CARD.NOT_CONNECTED_INTERNET')}
        </Title>
        <Text size={16} lineHeight={24} color="WHITE" style={styles.advice}>
          {t('USER_CARD.CONNECT_INTERNET')}
        </Text>
        {canShow && (
          <Text size={16} lineHeight={24} color="WHITE">
            {t('USER_CARD.SEE_USER_CARD_OFFLINE')}
          </Text>
        )}
      </ScrollView>
      {canShow && <Drawer data={data} {...props} />}
    </View>
  );
}

/** Lies over the lower half of the screen, or over all of it. */
function Drawer({ data, index, setIndex, planType, ...props }: Props) {
  const styles = useStyles();
  const { colors } = useTheme();
  const backgroundColor = useCardBackground();
  const [isOpen, setIsOpen] = useState(false);
  const [height] = useState(() => new Animated.Value(HALF));

  const toggle = () => {
    setIsOpen(!isOpen);
    Animated.spring(height, {
      toValue: isOpen ? HALF : 1,
      damping: 80,
      stiffness: 500,
      overshootClamping: true,
      restDisplacementThreshold: 0.001,
      restSpeedThreshold: 0.001,
      useNativeDriver: false,
    }).start();
  };

  return (
    <Animated.View
      style={[
        styles.drawer,
        { backgroundColor, height: height.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }) },
      ]}
    >
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <Pressable
          role="button"
          aria-expanded={isOpen}
          onPress={toggle}
          style={[styles.toggle, { marginTop: isOpen ? 0 : 8 }]}
        >
          <Text size={16} lineHeight={24} weight={600} color="WHITE">
            {t(isOpen ? 'USER_CARD.HIDE_USER_CARD' : 'USER_CARD.SEE_USER_CARD')}
          </Text>
          <Icon name={isOpen ? 'expand-more-filled' : 'expand-less-filled'} size={24} color={colors.WHITE} />
        </Pressable>
        <CardsHolder
          isOffline
          infoData={data}
          outIndex={index}
          setIndex={setIndex}
          planType={planType}
          viewShotRef={props.viewShotRef}
          handleSaveCardPicture={() => void props.handleSaveCardPicture()}
          handleShareCardPicture={() => void props.handleShareCardPicture()}
        />
        <Info data={data[index]} />
      </ScrollView>
    </Animated.View>
  );
}

const useStyles = createStyles((colors) => ({
  screen: { flex: 1 },
  aboveTheDrawer: { flexGrow: 0, height: `${100 - 100 * HALF}%` },
  message: { alignItems: 'flex-start', padding: 16 },
  circle: {
    marginBottom: 16,
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.WHITE,
  },
  advice: { marginVertical: 16 },
  drawer: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
  },
}));
