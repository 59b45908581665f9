import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/core/translations';
import { Row, Text } from '@/design-system';

/** How many exams there are, beside the button that filters them. */
export function ExamCount({ count, button }: { count: number; button: ReactElement }) {
  return (
    <Row contentPosition="space-between" gap={8} style={styles.row}>
      <Text color="GRAY_DARK" aria-live="polite" wrap>
        <Text bold weight={600}>
          {count}
        </Text>{' '}
        {t(count > 1 ? 'COMMON.FOUND_RESULTS' : 'COMMON.FOUND_RESULT')}
      </Text>
      {button}
    </Row>
  );
}

const styles = StyleSheet.create({ row: { flexWrap: 'wrap' } });
