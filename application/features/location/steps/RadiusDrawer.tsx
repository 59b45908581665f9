import { useState, type ReactNode, type RefObject } from 'react';
import { useForm } from 'react-hook-form';
import { Pressable, StyleSheet, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { capitalizeFirstLetters } from '@/core/utils';
import {
  BottomDrawer,
  Button,
  CrvDivider,
  Icon,
  Mark,
  SelectButton,
  SliderV2,
  SwitchButton,
  Text,
  useTheme,
  type BottomDrawerHandle,
} from '@/design-system';

import type { Neighborhood } from './useNeighborhoodChoice';

export interface RadiusFilter {
  /** Kilometres. */
  distance: number;
  /** Units of this neighbourhood only; then the distance is the first point. */
  neighborhood?: Neighborhood;
  /** Only units ready for people with disabilities. */
  isAdapted?: boolean;
}

/** From where the distance counts. */
export interface RadiusOrigin {
  isPhone: boolean;
  city?: string;
  /** The chosen neighbourhood, if the place is a zone of several cities. */
  neighborhood?: string;
}

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
  title?: string;
  /** Stands above the distance in place of its frame, where nothing else can be chosen. */
  label?: string;
  /** The filter in force. */
  applied: RadiusFilter;
  /** The distances to choose from; the first one is none chosen. */
  points: readonly number[];
  origin: RadiusOrigin;
  /** With neighbourhoods, the member can choose one of them instead of a distance. */
  neighborhoods?: readonly Neighborhood[];
  hasDistance?: boolean;
  /** Offers to leave out what is not ready for people with disabilities. */
  hasAdapted?: boolean;
  /** `isCleared` when the member took everything back. */
  onApply: (filter: RadiusFilter, isCleared: boolean) => void;
}

/** How far from the member, or in which neighbourhood, is searched. What is not applied is forgotten. */
export function RadiusDrawer({ modalRef, title, label, applied, points, origin, neighborhoods, ...rest }: Props) {
  const { colors } = useTheme();
  const { hasDistance = true, hasAdapted = false, onApply } = rest;
  const [draft, setDraft] = useState<RadiusFilter & { isByNeighborhood?: boolean }>();
  const filter = draft ?? { ...applied, isByNeighborhood: applied.neighborhood !== undefined };
  const change = (news: Partial<typeof filter>) => setDraft({ ...filter, ...news });
  const first = points[0] ?? 0;

  const close = () => modalRef.current?.close();
  const apply = (next: RadiusFilter, isCleared = false) => {
    close();
    onApply(next, isCleared);
  };
  const submit = () => {
    const { isByNeighborhood, distance, neighborhood, isAdapted } = filter;
    apply(isByNeighborhood ? { distance: first, neighborhood, isAdapted } : { distance, isAdapted });
  };

  const slider = (
    <>
      <Text color="GRAY_TEXT">
        <Subtitle origin={origin} isFarthest={applied.distance === points.at(-1)} />
      </Text>
      <View style={styles.slider}>
        <SliderV2
          points={points}
          value={filter.distance}
          onChange={(distance) => change({ distance, isByNeighborhood: false })}
        />
      </View>
    </>
  );
  return (
    <BottomDrawer
      modalRef={modalRef}
      withHandle={false}
      panGestureEnabled={false}
      onClosed={() => setDraft(undefined)}
      HeaderComponent={<BottomDrawer.Header onClose={close}>{title ?? t('COMMON.FILTER')}</BottomDrawer.Header>}
      FooterComponent={
        <View style={styles.footer}>
          <Button mode="outlined" style={styles.button} onPress={() => apply({ distance: first }, true)}>
            {t('COMMON.CLEAR')}
          </Button>
          <Button mode="contained" style={styles.button} onPress={submit}>
            {t('COMMON.APPLY')}
          </Button>
        </View>
      }
    >
      <View style={styles.body}>
        {hasAdapted && (
          <>
            <Text weight={600}>{t('SCHEDULE.SERVES_PWD')}</Text>
            <View style={styles.row}>
              <Icon name="accessibility-filled" size={24} color={colors.PRIMARY} />
              <Text style={styles.wide}>{t('SCHEDULE.UNITS_ADAPTED_TO_SERVE_PWD')}</Text>
              <SwitchButton
                theme="primary"
                label={t('SCHEDULE.UNITS_ADAPTED_TO_SERVE_PWD')}
                value={filter.isAdapted}
                onValueChange={(isAdapted) => change({ isAdapted })}
              />
            </View>
            {hasDistance && <CrvDivider />}
          </>
        )}
        {hasDistance && label !== undefined && (
          <>
            <Text weight={600}>{label}</Text>
            {slider}
          </>
        )}
        {hasDistance && label === undefined && (
          <Option
            title={t('SCHEDULE.RADIUS_DRAWER.TITLE')}
            isChosen={!filter.isByNeighborhood}
            onPress={() => change({ isByNeighborhood: false })}
          >
            {slider}
          </Option>
        )}
        {neighborhoods && (
          <Option
            title={t('SCHEDULE.RADIUS_DRAWER.SPECIFIC_NEIGHBORHOOD')}
            isChosen={filter.isByNeighborhood === true}
            isDisabled={neighborhoods.length === 0}
            onPress={() => change({ isByNeighborhood: true })}
          >
            <Text color="GRAY_TEXT">{t('SCHEDULE.RADIUS_DRAWER.SPECIFIC_NEIGHBORHOOD_DESCRIPTION')}</Text>
            <NeighborhoodField
              neighborhoods={neighborhoods}
              chosen={filter.neighborhood}
              onOpen={() => change({ isByNeighborhood: true })}
              onChoose={(neighborhood) => change({ neighborhood, isByNeighborhood: true })}
            />
          </Option>
        )}
      </View>
    </BottomDrawer>
  );
}

/** Tells the distance that counts now, not the one that the slider shows. */
function Subtitle({ origin, isFarthest }: { origin: RadiusOrigin; isFarthest: boolean }) {
  const { isPhone, city, neighborhood } = origin;
  const where = isPhone ? 'phone' : neighborhood ? 'zone' : 'city';
  const key = (
    {
      phone: [
        'SCHEDULE.RADIUS_DRAWER.SUBTITLE.FROM_YOUR_LOCATION',
        'SCHEDULE.RADIUS_DRAWER.SUBTITLE.MAX_YOUR_LOCATION',
      ],
      city: ['SCHEDULE.RADIUS_DRAWER.SUBTITLE.FOR_CITY', 'SCHEDULE.RADIUS_DRAWER.SUBTITLE.MAX_CITY'],
      zone: ['SCHEDULE.RADIUS_DRAWER.SUBTITLE.FOR_ZONE', 'SCHEDULE.RADIUS_DRAWER.SUBTITLE.MAX_ZONE'],
    } as const
  )[where][isFarthest ? 1 : 0];
  const values = { city: capitalizeFirstLetters(city), neighborhood: capitalizeFirstLetters(neighborhood) };
  return <Trans i18nKey={key} values={values} components={{ 1: <Text weight={600} color="PRIMARY_DARK" /> }} />;
}

interface OptionProps {
  title: string;
  isChosen: boolean;
  isDisabled?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** One kind of filter, with what belongs to it. */
function Option({ title, isChosen, isDisabled = false, onPress, children }: OptionProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.option, { borderColor: isChosen ? colors.PRIMARY : colors.GRAY_DISABLED }]}>
      <Pressable role="radio" aria-checked={isChosen} disabled={isDisabled} onPress={onPress} style={styles.row}>
        <Text weight={600} style={styles.wide}>
          {title}
        </Text>
        <Mark kind="radio" checked={isChosen} disabled={isDisabled} />
      </Pressable>
      {children}
    </View>
  );
}

interface FieldProps {
  neighborhoods: readonly Neighborhood[];
  chosen?: Neighborhood;
  onOpen: () => void;
  onChoose: (one: Neighborhood) => void;
}

function NeighborhoodField({ neighborhoods, chosen, onOpen, onChoose }: FieldProps) {
  const toOption = (value: Neighborhood) => ({ text: capitalizeFirstLetters(value.district), value });
  const { control, getValues } = useForm<{ neighborhood?: ReturnType<typeof toOption> }>({
    values: { neighborhood: chosen && toOption(chosen) },
  });
  return (
    <SelectButton
      control={control}
      name="neighborhood"
      noSearch
      placeholder={t('SCHEDULE.RADIUS_DRAWER.SELECT_NEIGHBORHOOD')}
      listData={neighborhoods.map(toOption)}
      disabled={neighborhoods.length === 0}
      onOpen={onOpen}
      onChangeProp={() => {
        const { neighborhood } = getValues();
        if (neighborhood) onChoose(neighborhood.value);
      }}
    />
  );
}

const styles = StyleSheet.create({
  body: { padding: 16, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  wide: { flex: 1 },
  slider: { paddingBottom: 8 },
  option: { borderWidth: 1, borderRadius: 8, padding: 16, gap: 8 },
  footer: { flexDirection: 'row', gap: 8, padding: 16 },
  button: { flex: 1 },
});
