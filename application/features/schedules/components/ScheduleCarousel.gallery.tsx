import { ScrollView } from 'react-native';

import { Text } from '@/design-system';
// oxlint-disable-next-line no-restricted-imports
import { useHomeDetails } from '@/features/home-data';

import { SignedIn } from '../../../../gallery/SignedIn';
import { ScheduleCarousel } from './ScheduleCarousel';

function Next() {
  const { homeData, isHomeDataError } = useHomeDetails();
  if (isHomeDataError) return <Text>erro</Text>;
  return homeData ? <ScheduleCarousel nextScheduleData={homeData.schedules} /> : <Text>…</Text>;
}

export default function Page() {
  return (
    <SignedIn>
      <ScrollView contentContainerStyle={{ paddingVertical: 16 }}>
        <Next />
      </ScrollView>
    </SignedIn>
  );
}
