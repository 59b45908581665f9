import type { RefObject } from 'react';
import { View } from 'react-native';
import { useForm } from 'react-hook-form';

import { t } from '@/core/translations';
import { ControlledRadioDefaultChip, SearchFilter, Text, type BottomDrawerHandle } from '@/design-system';

import { filterDefaultValues, type optionsOf, type ProtocolFilter } from '../rules/filter';

interface BottomDrawerFilterProps {
  modalRef: RefObject<BottomDrawerHandle | null>;
  options: ReturnType<typeof optionsOf>;
  onApply: (filter: ProtocolFilter) => void;
}

/** Orders and narrows the list. */
export function BottomDrawerFilter({ modalRef, options, onApply }: BottomDrawerFilterProps) {
  const { control, handleSubmit, reset } = useForm({ defaultValues: filterDefaultValues });
  const groups = [
    { name: 'sort', title: t('COMMON.ORDINATION'), options: options.sort },
    { name: 'protocolType', title: t('CONSULTING_PROTOCOLS.PROTOCOL_TYPE'), options: options.type },
    { name: 'status', title: t('COMMON.STATUS'), options: options.status },
  ] as const;
  return (
    <SearchFilter.BottomDrawerFilter
      ref={modalRef}
      onApplyFilters={handleSubmit(onApply)}
      onClearFilters={() => {
        reset();
        onApply(filterDefaultValues);
      }}
      onClose={reset}
    >
      {groups.map(
        ({ name, title, options: choices }) =>
          choices.length > 0 && (
            <View key={name} style={{ gap: 12 }}>
              <Text size={16} weight={600} color="GRAY_DARK">
                {title}
              </Text>
              <ControlledRadioDefaultChip aria-label={title} control={control} name={name} options={choices} />
            </View>
          ),
      )}
    </SearchFilter.BottomDrawerFilter>
  );
}
