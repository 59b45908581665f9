import { TypeLocationFlow } from '@/features/plans';

import { useLocationContext } from '../../LocationContext';
import { LocationSelectionLayout } from './LocationSelectionLayout';
import { useFlowLocation } from './useFlowLocation';
import { useInitialLocation } from './useInitialLocation';

const answering: readonly TypeLocationFlow[] = [
  TypeLocationFlow.Global,
  TypeLocationFlow.Schedule,
  TypeLocationFlow.GuideMedical,
  TypeLocationFlow.GuideOdonto,
];

const FlowLocation = () => <LocationSelectionLayout {...useFlowLocation()} />;
const InitialLocation = () => <LocationSelectionLayout {...useInitialLocation()} />;

export function LocationSelectionScreen() {
  return answering.includes(useLocationContext().typeLocationFlow) ? <FlowLocation /> : <InitialLocation />;
}
