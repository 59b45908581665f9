import { useEffect, useRef, useState } from 'react';

import { t } from '@/core/translations';
import { RadioButtonChip, RadioChipGroup, SearchFilter, Text, type BottomDrawerHandle } from '@/design-system';
import type { ExamKind } from '@/features/exam-results';

type Choice = 'all' | Exclude<ExamKind, 'both'>;

const choices: Choice[] = ['all', 'laboratory', 'image'];
const labelOf = (choice: Choice) =>
  choice === 'all'
    ? t('COMMON.ALL')
    : t(choice === 'image' ? 'MY_HOSPITALIZATION.CARD_EXAMS.IMAGING' : 'MY_HOSPITALIZATION.CARD_EXAMS.LABORATORY');

/**
 * The filter by kind of exam, which the phone carries out. The list still gives way to a placeholder for a moment, so that
 * the member sees that it has changed.
 */
export function useKindFilter() {
  const drawer = useRef<BottomDrawerHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [chosen, setChosen] = useState<Choice>('all');
  const [touched, setTouched] = useState<Choice>('all');
  const [isResting, setIsResting] = useState(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  const choose = (choice: Choice) => {
    drawer.current?.close();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      setIsResting(true);
      timer.current = setTimeout(() => {
        setIsResting(false);
        setChosen(choice);
      }, 400);
    }, 50);
    setTouched(choice);
  };

  return {
    isOn: chosen !== 'all',
    isResting,
    lets: (kind: ExamKind | undefined) => chosen === 'all' || kind === chosen,
    reset: () => choose('all'),
    button: (
      <SearchFilter.FiltersButton
        text={t('COMMON.FILTER')}
        badge={chosen === 'all' ? undefined : 1}
        onPress={() => {
          setTouched(chosen);
          drawer.current?.open();
        }}
      />
    ),
    drawer: (
      <SearchFilter.BottomDrawerFilter
        ref={drawer}
        headerTitle={t('COMMON.FILTERS')}
        onApplyFilters={() => choose(touched)}
        onClearFilters={() => choose('all')}
      >
        <Text size={16} weight={600} color="GRAY_SECONDARY">
          {t('MY_HOSPITALIZATION.EXAMS.TYPE_EXAM_FILTER')}
        </Text>
        <RadioChipGroup aria-label={t('MY_HOSPITALIZATION.EXAMS.TYPE_EXAM_FILTER')}>
          {choices.map((choice) => (
            <RadioButtonChip
              key={choice}
              value={choice}
              label={labelOf(choice)}
              selected={touched === choice}
              onChange={() => setTouched(choice)}
            />
          ))}
        </RadioChipGroup>
      </SearchFilter.BottomDrawerFilter>
    ),
  };
}
