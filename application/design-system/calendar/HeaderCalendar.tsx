import { t } from '@/core/translations';
import { dayFirst, type Day } from '@/core/utils';

import { Text } from '../foundation/Text';
import { Row } from '../overlay/Row';

type HeaderCalendarProps = { initialDate?: Day; finalDate?: Day; finalDateIsOptional?: boolean };

/** The chosen period, or what is still to choose. */
export function HeaderCalendar({ initialDate, finalDate, finalDateIsOptional = false }: HeaderCalendarProps) {
  const look = (day?: Day) =>
    ({ size: 18, weight: 500, bold: true, color: day ? 'GRAY_DARK' : 'GRAY_SECONDARY' }) as const;
  return (
    <Row topSpacing={16} gap={6} contentPosition="center" style={{ flexWrap: 'wrap' }}>
      <Text {...look(initialDate)} testID="ranged-date-initial-date">
        {initialDate ? dayFirst(initialDate) : t('COMPONENTS.CALENDAR.INITIAL_DATE')}
      </Text>
      <Text {...look(finalDate)} testID="ranged-date-selected-final-date">
        {`- ${finalDate ? dayFirst(finalDate) : t('COMPONENTS.CALENDAR.FINAL_DATE')}`}
      </Text>
      {finalDateIsOptional ? (
        <Text size={14} color="GRAY_SECONDARY">{`(${t('COMPONENTS.CALENDAR.OPTIONAL')})`}</Text>
      ) : null}
    </Row>
  );
}
