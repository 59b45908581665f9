import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import { Text } from '../foundation/Text';
import { Modal } from '../overlay/Modal';
import { YearPicker } from './Pickers';

export type YearDialogProps = {
  title: string;
  /** in any order; the latest stands first */
  years: readonly string[];
  selectedYear: string;
  onYearPress?: (year: string) => void;
  onApply: (year: string) => void;
  /** given the latest year */
  onClear: (latest: string) => void;
  onDismiss: () => void;
};

/** Asks for a year. Mount it while it is open: it starts from the year on show. */
export function YearDialog({ title, years, selectedYear, onYearPress, onApply, onClear, onDismiss }: YearDialogProps) {
  const [chosen, setChosen] = useState(selectedYear);
  const offered = [...years].sort((a, b) => Number(b) - Number(a)).map((label, id) => ({ id, label }));
  const latest = offered[0]?.label;
  return (
    <Modal
      visible
      title={title}
      onDismiss={onDismiss}
      footer={
        <Modal.FooterActionsRow>
          <Modal.FooterActionButton mode="outlined" disabled={!latest} onPress={() => latest && onClear(latest)}>
            {t('COMMON.CLEAR')}
          </Modal.FooterActionButton>
          <Modal.FooterActionButton mode="contained" disabled={!latest} onPress={() => onApply(chosen)}>
            {t('COMMON.APPLY')}
          </Modal.FooterActionButton>
        </Modal.FooterActionsRow>
      }
    >
      <View style={styles.body}>
        <Text size={16} bold color="GRAY_DARK">
          {selectedYear}
        </Text>
        <YearPicker
          years={offered}
          selectedYearId={offered.find(({ label }) => label === chosen)?.id}
          onYearPress={({ label }) => {
            setChosen(label);
            onYearPress?.(label);
          }}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { gap: 16, paddingVertical: 24, paddingHorizontal: 32 } });
