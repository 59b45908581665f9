import type { TextProps } from '../foundation/Text';
import { Title } from '../foundation/Title';

/**
 * What an overlay without a title begins with: screen readers are led to it. Where no button stands beside it, a press on it
 * has to close the overlay.
 */
export const LeadText = (text: TextProps) => (
  <Title role={text.onPress ? 'button' : undefined} aria-level={undefined} {...text} />
);
