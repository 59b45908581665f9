import { Layout } from '@/design-system';

import { NextSchedules } from '../../sections/NextSchedules';

export interface HomeParams {
  ignoreNotices?: boolean;
  fetchFiveStarsAgain?: boolean;
}

export function HomeScreen() {
  return (
    <Layout showFooterLabels>
      <NextSchedules />
    </Layout>
  );
}
