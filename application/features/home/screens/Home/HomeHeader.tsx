/*
 * Draws the top of the home in one of two dresses, chosen by the theme's variant, around one
 * shared body with the test notice, the search field and the reminders. On a plan line's picture
 * the body reports whether reminders take up room, and the logo moves accordingly. The search
 * field here is a mere doorway: touching it opens the services screen, where the typing happens.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { useCanceledContract, useIsWithoutRights } from '@/core/session';
import { settings } from '@/core/settings';
import { t } from '@/core/translations';
import {
  Aside,
  CustomHeaderTheme,
  Images,
  SearchBar,
  Text,
  Title,
  useTheme,
  useThemeStore,
  type ThemeVariant,
} from '@/design-system';
import { Reminders } from '@/features/reminders';
import { goTo } from '@/navigation/moves';
import { Navigators, ServicesScreens } from '@/navigation/names';

const onSearch = () => goTo(Navigators.SERVICES_NAVIGATOR, ServicesScreens.START, { autoFocus: true });
/**
 * Settled once on loading, as the environment doesn't change while the app runs.
 */
const shouldShowEnvironmentAlert = ['dev', 'hml'].includes(settings.DD_ENVIRONMENT);

/** The top of the home: on the brand's colour, or on the picture of the member's plan line. */
export function HomeHeader() {
  const { colors } = useTheme();
  const variant = useThemeStore(({ themeVariant }) => themeVariant);
  if (variant === 'default') {
    return (
      <View style={{ backgroundColor: colors.COMPANY_COLOR }}>
        <Body />
      </View>
    );
  }
  return <PlanLineHeader variant={variant} />;
}

/**
 * The default variant is excluded because it is handled before and has no use for a plan's
 * pictures.
 */
function PlanLineHeader({ variant }: { variant: Exclude<ThemeVariant, 'default'> }) {
  const [hasReminders, setHasReminders] = useState(false);
  const { frame, logo } = Images.backgroundByPlan[variant];
  // Without reminders the logo hangs 40 below the band, whose hidden overflow cuts it: 46 of its
  // 86 remain visible. With reminders it moves up to 180 above the lower edge.
  return (
    <View style={styles.band}>
      <Image aria-hidden source={frame.source} resizeMode="cover" style={styles.frame} />
      <Image aria-hidden source={logo.source} style={[styles.logo, { bottom: hasReminders ? 180 : -40 }]} />
      <CustomHeaderTheme showSideActions transparentBackground />
      <Body onReminders={setHasReminders} />
    </View>
  );
}

/**
 * The callback is optional, since on the plain colour no logo depends on the reminders. Their
 * presence is read from the wrapper's height, which is 0 when they draw nothing; padding on that
 * wrapper would break this.
 */
function Body({ onReminders }: { onReminders?: (areShown: boolean) => void }) {
  const { colors } = useTheme();
  const { isCancelled } = useCanceledContract();
  const { isWithoutRight } = useIsWithoutRights();
  // Members without rights or with a cancelled contract don't get the search field.
  const canSearch = !isWithoutRight && !isCancelled;
  return (
    <>
      {shouldShowEnvironmentAlert && (
        <View style={[styles.environment, { backgroundColor: colors.RED_MID }]}>
          <Text color="WHITE" center>
            {t('START.TEST_ENVIRONMENT', { name: settings.DD_ENVIRONMENT.toUpperCase() })}
          </Text>
        </View>
      )}
      {/* The logo stands in its place. */}
      <Title style={styles.unseen}>{t('START.TITLE')}</Title>
      <View style={styles.body}>
        {canSearch && (
          <View style={styles.search}>
            <SearchBar
              placeholder={t('COMMON.SEARCH_SERVICE')}
              value=""
              showSoftInputOnFocus={false}
              onPressIn={onSearch}
            />
          </View>
        )}
        <View onLayout={({ nativeEvent }) => onReminders?.(nativeEvent.layout.height > 0)}>
          <Aside>
            <Reminders />
          </Aside>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: { overflow: 'hidden' },
  frame: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  logo: { position: 'absolute', right: 0, width: 86, height: 86 },
  environment: { padding: 8 },
  body: { paddingTop: 8, paddingBottom: 16 },
  search: { paddingHorizontal: 16 },
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
