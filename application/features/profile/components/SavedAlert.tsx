import { Alert } from '@/design-system';

/** Says that a change has been saved. */
export const SavedAlert = ({ text }: { text: string }) => (
  <Alert role="alert" type="success" customIcon="check-circle-outline-filled" bold removeMarginTop text={text} />
);
