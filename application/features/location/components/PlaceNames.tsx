import { ConvertTitleCase } from '@/core/utils';
import { IconBox } from '@/design-system';

/** A city above its state. */
export const PlaceNames = ({ city, state }: { city: string; state: string }) => (
  <IconBox iconName="my-location-filled" title={city} subtitle={ConvertTitleCase(state)} rawSubtitle />
);
