/*
 * Joins the home's view model to its view, passing on the route's parameters, which may be absent.
 */
import type { HomeParams } from '../../arrival/useArrival';
import { HomeView } from './HomeView';
import { useHomeViewModel } from './useHomeViewModel';

/** What a member sees first. */
export function HomeScreen({ route }: { route: { params?: HomeParams } }) {
  return <HomeView {...useHomeViewModel(route.params)} />;
}
