import type { RefObject } from 'react';

import { RadioButtonChip, RadioChipGroup } from '../../fields';
import { Text } from '../../foundation/Text';
import type { BottomDrawerHandle } from '../../overlay/BottomDrawer';
import { BottomDrawerFilter } from './BottomDrawerFilter';

export type ChoiceDrawerProps = {
  modalizeRef: RefObject<BottomDrawerHandle | null>;
  title?: string;
  /** what is chosen */
  label: string;
  options?: readonly { value: string; label: string }[];
  /** the choice that shows, and counts once it is applied */
  touched: string;
  touch: (value: string) => void;
  apply: () => void;
  reset: () => void;
  /** called after the close button has closed the drawer */
  onClose?: () => void;
};

/** The drawer of a list that is filtered by one choice. */
export function ChoiceDrawer({
  modalizeRef,
  title,
  label,
  options,
  touched,
  touch,
  apply,
  reset,
  onClose,
}: ChoiceDrawerProps) {
  const close = (change: () => void) => () => {
    modalizeRef.current?.close();
    change();
  };
  return (
    <BottomDrawerFilter
      ref={modalizeRef}
      headerTitle={title}
      onApplyFilters={close(apply)}
      onClearFilters={close(reset)}
      onClose={onClose}
    >
      <Text size={16} weight={600} color="GRAY_SECONDARY">
        {label}
      </Text>
      <RadioChipGroup aria-label={label}>
        {options?.map((option) => (
          <RadioButtonChip
            key={option.value}
            value={option.value}
            label={option.label}
            selected={touched === option.value}
            onChange={touch}
          />
        ))}
      </RadioChipGroup>
    </BottomDrawerFilter>
  );
}
