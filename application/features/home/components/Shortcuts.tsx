import { StyleSheet, View } from 'react-native';

import { useAuth, useCanceledContract, useIsWithoutRights, useSideBar } from '@/core/session';
import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { Shortcut, type ShortcutItem } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Navigators, ServicesScreens } from '@/navigation/names';

import { SkeletonStyled } from './SkeletonStyled';

const seeAll = (): ShortcutItem => ({
  icon: 'more-horiz-filled',
  title: t('START.SEE_ALL'),
  onPress: () => goTo(Navigators.SERVICES_NAVIGATOR, ServicesScreens.START),
});

/** The ways into the services that members use most. */
export function Shortcuts() {
  const { infosBeneficiary, selectedPlan, selectedBeneficiary, loading } = useAuth();
  const { isCancelled } = useCanceledContract();
  const { isWithoutRight } = useIsWithoutRights();
  const { shortcutsItemsList } = useSideBar();

  // After a change of plan the side bar tells of the former one for a moment.
  const planName = infosBeneficiary?.beneficiary.nmPlano;
  const isOfThisPlan =
    planName !== undefined && [selectedPlan?.nmPlano, selectedBeneficiary?.nmPlano].includes(planName);
  const items = isOfThisPlan ? shortcutsItemsList : [];
  if (items.length === 0 && loading === loadingStatesEnum.PENDING) return <SkeletonStyled height={112} bottom={12} />;
  if (isCancelled && items.every(({ disabled }) => disabled)) return null;

  return (
    <View style={styles.tiles}>
      {items.map(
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
