import { InfoCard } from '@/design-system';

/** The protocol number of a booking, under its title. */
export const ProtocolIconBox = ({ title, protocol }: { title: string; protocol: string }) => (
  <InfoCard icon="assignment-filled" text={title} secondText={protocol} />
);
