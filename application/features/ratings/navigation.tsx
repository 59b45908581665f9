import './texts';

import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { OneMember } from '@/design-system';
import { RatingAppScreens } from '@/navigation/names';

import { RatingScreen } from './assessments/RatingScreen';
import { RepresentativeReviews } from './assessments/RepresentativeReviews';
import { RateAppScreen, type RateAppParams } from './rate-app/RateAppScreen';
import { ReviewSubmissionResultScreen, type ReviewResultParams } from './rate-app/ReviewSubmissionResultScreen';

type Carried = { carried?: string } | undefined;
type Routes = {
  RatingApp: RateAppParams | undefined;
  Rating: Carried;
  RepresentativeReviews: Carried;
  ReviewSubmissionScreen: ReviewResultParams | undefined;
};
const Stack = createNativeStackNavigator<Routes>();

/** Rating the app, and the services that the member received. */
export function RatingAppNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'ios_from_right' }}>
      <Stack.Screen name={RatingAppScreens.RATING_APP} component={RateAppScreen} />
      <Stack.Group screenLayout={({ children }) => <OneMember>{children}</OneMember>}>
        <Stack.Screen name={RatingAppScreens.RATING} component={RatingScreen} />
        <Stack.Screen name={RatingAppScreens.REPRESENTATIVE_REVIEWS} component={RepresentativeReviews} />
      </Stack.Group>
      <Stack.Screen name={RatingAppScreens.REVIEW_SUBMISSION_RESULT} component={ReviewSubmissionResultScreen} />
    </Stack.Navigator>
  );
}
