import { TypeLocationFlow } from '@/features/plans';

import { useLocationContext } from '../../LocationContext';
import { LocationSelectionLayout } from './LocationSelectionLayout';
import { useFlowLocation } from './useFlowLocation';
import { useInitialLocation } from './useInitialLocation';

const FlowLocation = () => <LocationSelectionLayout {...useFlowLocation()} />;
const InitialLocation = () => <LocationSelectionLayout {...useInitialLocation()} />;

export function LocationSelectionScreen() {
  return useLocationContext().typeLocationFlow === TypeLocationFlow.Initial ? <InitialLocation /> : <FlowLocation />;
}
