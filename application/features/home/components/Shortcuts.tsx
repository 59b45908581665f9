import { StyleSheet, View } from 'react-native';

import { useAuth, useCanceledContract, useIsWithoutRights, useSideBar } from '@/core/session';
import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { PartlyFailed, Shortcut, useHeldHeight, type ShortcutItem } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Navigators, ServicesScreens } from '@/navigation/names';

import { SkeletonStyled } from './SkeletonStyled';

/** The height of seven rows, which is what most members have. */
const USUAL_HEIGHT = 472;

const seeAll = (): ShortcutItem => ({
  icon: 'more-horiz-filled',
  title: t('START.SEE_ALL'),
  onPress: () => goTo(Navigators.SERVICES_NAVIGATOR, ServicesScreens.START),
});

/** The ways into the services that members use most. */
export function Shortcuts() {
  const { infosBeneficiary, sideBarState, getSideBar } = useAuth();
  const { isCancelled } = useCanceledContract();
  const { isWithoutRight } = useIsWithoutRights();
  const { shortcutsItemsList, areShortcutsKnown } = useSideBar();
  const { height, onLayout } = useHeldHeight('services', USUAL_HEIGHT);

  if (infosBeneficiary ? !areShortcutsKnown : sideBarState !== loadingStatesEnum.ERROR)
    return <SkeletonStyled height={height} />;
  if (!infosBeneficiary) {
    return (
      <View onLayout={onLayout} style={styles.failure}>
        <PartlyFailed text={t('START.SHORTCUTS_FAILED')} onRetry={() => void getSideBar()} />
      </View>
    );
  }
  if (isCancelled && shortcutsItemsList.every(({ disabled }) => disabled)) return null;

  return (
    <View onLayout={onLayout} style={styles.tiles}>
      {shortcutsItemsList.map(
        ({ disabled, noBreakLine, analyticsData, icon, ...item }, index) =>
          !disabled && (
            <Shortcut
              key={item.title}
              item={{ ...item, icon: icon as ShortcutItem['icon'], analyticsData: analyticsData ?? undefined }}
              active={index === 0 && !isCancelled && !isWithoutRight}
              dontBreakLine={noBreakLine}
            />
          ),
      )}
      {!isCancelled && <Shortcut item={seeAll()} dontBreakLine />}
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { paddingHorizontal: 16, paddingBottom: 12 },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 16,
    // two find room on the narrowest phones
    columnGap: 8,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
});
