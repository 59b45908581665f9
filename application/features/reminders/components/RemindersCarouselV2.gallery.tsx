import { ScrollView } from 'react-native';

import { createStyles } from '@/design-system';

import '../texts';
import { RemindersConsultTypeEnum, RemindersPlanType, type Reminder } from '../vocabulary';
import { RemindersCarouselV2 } from './RemindersCarouselV2';

const plan = Object.values(RemindersPlanType).map((type): Reminder => ({ type, name: 'Receita de 12/05', code: 0 }));
const appointments = Object.values(RemindersConsultTypeEnum).map((type, days): Reminder => ({
  type,
  days,
  hour: '14:30',
  code: 1,
  noShow: days === 3,
}));

export default function RemindersGallery() {
  return (
    <ScrollView contentContainerStyle={useStyles().page}>
      <RemindersCarouselV2 data={[...plan, ...appointments]} contractCancelledDate="10/05/2026" />
      {plan.concat(appointments).map((reminder) => (
        <RemindersCarouselV2 key={reminder.type} data={[reminder]} contractCancelledDate="10/05/2026" />
      ))}
    </ScrollView>
  );
}

const useStyles = createStyles((colors) => ({
  page: { gap: 16, paddingVertical: 16, backgroundColor: colors.COMPANY_COLOR },
}));
