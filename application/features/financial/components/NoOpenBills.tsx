import { Images } from '@/design-system';

import { EmptyStateCard } from './EmptyStateCard';

interface NoOpenBillsProps {
  title: string;
  description: string;
}

/** There is no bill to pay. */
export function NoOpenBills({ title, description }: NoOpenBillsProps) {
  return <EmptyStateCard title={title} description={description} img={Images.medicalAppointment} />;
}
