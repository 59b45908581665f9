import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { useNetworkStatus } from '@/core/platform/network';
import { queryClient } from '@/core/query';
import { useCanceledContract } from '@/core/session';
import { FeatureNameEnum, featureQuery, useFeatureFlagQuery } from '@/core/toggles';
import { useWaiting } from '@/design-system';

import { UserButton, useProfileProgress } from '../drawer';
import { laterPiece } from '../laterPiece';
import { TokenButton } from './TokenButton';
import { UserChip } from './UserChip';

const NotificationsButton = laterPiece(() => import('@/features/notifications'), 'NotificationsButton');

const toggles = [FeatureNameEnum.ADD__APP_FEATURE_NEW_PROFILE, FeatureNameEnum.NOTIFICATIONS];

/** Asks beforehand for what decides which of them there are. */
export const prepareSideActions = () => toggles.forEach((name) => void queryClient.prefetchQuery(featureQuery(name)));

/** What stands on the right of the signed-in headers. */
export function SideActions() {
  const newProfile = useFeatureFlagQuery(FeatureNameEnum.ADD__APP_FEATURE_NEW_PROFILE);
  // Nothing until it is known which of the two there is; a member who waits for ten seconds gets the older one.
  const isWaiting = useWaiting(newProfile.isPlaceholderData, 10_000);
  if (isWaiting) return null;
  return newProfile.data ? <NewProfile /> : <OldProfile />;
}

function NewProfile() {
  const { data: hasNotifications } = useFeatureFlagQuery(FeatureNameEnum.NOTIFICATIONS);
  const { isCancelled } = useCanceledContract();
  const { hasMissingFields } = useProfileProgress();
  const isConnected = useNetworkStatus() === true;
  return (
    <>
      {isConnected && hasNotifications && !isCancelled && <NotificationsButton />}
      <UserButton hasNotCompletedProfile={hasMissingFields} />
    </>
  );
}

function OldProfile() {
  const isConnected = useNetworkStatus() === true;
  const hasToken = isConnected && appBrand === BrandsTypeEnum.RIRUDIVIR;
  return (
    <>
      {hasToken && <TokenButton />}
      <UserChip />
    </>
  );
}
