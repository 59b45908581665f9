import { InfoCard } from '@/design-system';

/** The protocol number of a booking, as a dialog tells it. */
export const ProtocolIconBox = ({ title, protocol }: { title: string; protocol: string }) => (
  <InfoCard icon="assignment-filled" text={title} secondText={protocol} mgTop={24} />
);
