import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import Icon from '../foundation/Icon';
import { SpacerVertical } from '../foundation/Spacer';
import { Text } from '../foundation/Text';
import { Modal } from '../overlay/Modal';
import { MonthPicker, YearPicker } from './Pickers';
import { useMonthYearCalendarController, type MonthYearCalendarModalProps } from './useMonthYearCalendarController';

/** Picks a month of a year. */
export function MonthYearCalendarModal(props: MonthYearCalendarModalProps) {
  const controller = useMonthYearCalendarController(props);
  const { theme, visibleYearModal: choosingYear } = controller;
  return (
    <Modal
      theme={theme}
      visible={controller.visible}
      onDismiss={controller.onDismiss}
      title={t('MY_FINANCIAL.SELECT_MONTH_AND_YEAR')}
      footer={
        <Modal.FooterActionsRow>
          <Modal.FooterActionButton mode="outlined" onPress={controller.handleCancel}>
            {t('COMMON.CLEAR')}
          </Modal.FooterActionButton>
          <Modal.FooterActionButton mode="contained" onPress={controller.handleSave}>
            {t('COMMON.APPLY')}
          </Modal.FooterActionButton>
        </Modal.FooterActionsRow>
      }
    >
      <View style={styles.body}>
        <Pressable
          role="button"
          aria-expanded={choosingYear}
          onPress={() => controller.setVisibleYearModal(!choosingYear)}
          style={styles.switch}
        >
          <Text size={16} weight={500} bold color="GRAY_DARK">
            {controller.monthYearButtonLabel}
          </Text>
          <Icon name={choosingYear ? 'arrow-drop-up' : 'arrow-down-filled'} color={theme.colors.GRAY_PLACEHOLDER} />
        </Pressable>
        <SpacerVertical size={16} />
        {choosingYear ? (
          <YearPicker
            years={controller.parsedYears}
            selectedYearId={controller.selectedYearId}
            onYearPress={({ label }) => controller.handleChooseYear(Number(label))}
          />
        ) : (
          <MonthPicker
            months={controller.parsedMonths}
            selectedMonthId={controller.selectedMonthId}
            onMonthPress={({ id }) => controller.handleChangeSelectedMonth(id - 1)}
          />
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  body: { paddingVertical: 24, paddingHorizontal: 32 },
  switch: { minHeight: 44, marginVertical: -10, flexDirection: 'row', alignItems: 'center', gap: 6 },
});
