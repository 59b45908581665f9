import { View, type ViewProps } from 'react-native';

import { useComesIntoSight } from './sight';

/** A part of the page that the member should see as soon as it is there. */
export const InSight = ({ isThere = true, ...view }: ViewProps & { isThere?: boolean }) => (
  <View ref={useComesIntoSight(isThere)} {...view} />
);
