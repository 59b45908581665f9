import { t } from '@/core/translations';
import { Images, useNothing } from '@/design-system';

import { EmptyStateCard } from './EmptyStateCard';

interface NoOpenBillsProps {
  title: string;
  description: string;
  /** Offers the member's other plans. */
  leadsOn?: boolean;
}

/** The plan has no bill to pay; another one of the member's may have. */
export function NoOpenBills({ title, description, leadsOn = false }: NoOpenBillsProps) {
  const nothing = useNothing({
    title,
    text: description,
    things: t('MY_FINANCIAL.NO_OPEN.THINGS'),
    hint: t('MY_FINANCIAL.NO_OPEN.HINT'),
    isOfPlan: true,
  });
  return (
    <>
      <EmptyStateCard title={nothing.title} description={nothing.text} img={Images.medicalAppointment} />
      {leadsOn && nothing.others}
    </>
  );
}
