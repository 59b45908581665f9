import { Animated, Platform, Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/translations';
import { BulletsPagination, Button, createStyles, Text, TouchReach, useSaid } from '@/design-system';

import { FirstScreenDrawn } from '../ScreenFrame';
import { stepsData } from './stepsData';
import { StepsLayout } from './StepsLayout';
import { useOnboardingController } from './useOnboardingController';

const lastPage = stepsData.length - 1;
const skipGap = Platform.OS === 'ios' ? 4 : 16;

/** Shows what is new in the app, on five pages, when a member signs in on this phone for the first time. */
export function Onboarding() {
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  const controller = useOnboardingController();
  const { page, pageWidth } = controller;
  const { position, panHandlers } = controller.pager;
  const { title, text: words } = stepsData[page]!.text;
  useSaid(page > 0 ? `${t(title)}. ${t(words)}` : undefined);
  const left = position.interpolate({ inputRange: [0, lastPage], outputRange: [0, -lastPage * pageWidth] });
  const opacity = position.interpolate({
    inputRange: [page - 1, page, page + 1],
    outputRange: [0, 1, 0],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.screen} onLayout={controller.measure}>
      <FirstScreenDrawn />
      <Animated.View
        {...panHandlers}
        style={[styles.pages, { width: pageWidth * stepsData.length, transform: [{ translateX: left }] }]}
      >
        {stepsData.map(({ slider, image, text }) => (
          <View key={slider} aria-hidden={slider !== page} style={{ width: pageWidth }}>
            {Math.abs(slider - page) < 2 && (
              <StepsLayout image={image} title={t(text.title)} text={t(text.text)} isStart={slider + page === 0} />
            )}
          </View>
        ))}
      </Animated.View>

      <View style={styles.bottom}>
        <BulletsPagination activeItem={page} totalItems={stepsData.length} bulletTheme="light" />
        <Animated.View style={[styles.buttons, { opacity }]}>
          {page > 0 && (
            <Button mode="outlined" style={styles.button} onPress={controller.goToPreviousStep}>
              {t('COMMON.PREVIOUS')}
            </Button>
          )}
          {page === lastPage ? (
            <Button mode="contained" icon="success" style={styles.button} onPress={controller.finishOnboarding}>
              {t('COMMON.FINALIZE')}
            </Button>
          ) : (
            <Button mode="contained" style={styles.button} onPress={controller.goToNextStep}>
              {t(page === 0 ? 'COMMON.KNOW_NEWS' : 'COMMON.NEXT')}
            </Button>
          )}
        </Animated.View>
        <View style={{ height: bottom }} />
      </View>

      <Pressable role="button" onPress={controller.handleExitOnboarding} style={[styles.skip, { top: top + skipGap }]}>
        <TouchReach />
        <Text size={12} weight={600} color="COMPANY_COLOR">
          {t('COMMON.SKIP')}
        </Text>
      </Pressable>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.WHITE },
  pages: { flex: 1, flexDirection: 'row' },
  bottom: { gap: 8, paddingVertical: 8, paddingHorizontal: 16, backgroundColor: colors.WHITE },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
  skip: {
    position: 'absolute',
    right: 16,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: colors.WHITE,
  },
}));
