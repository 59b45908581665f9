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

/** Loads the toggles that decide which buttons there are, before the header is drawn. */
export const prepareSideActions = () => toggles.forEach((name) => void queryClient.prefetchQuery(featureQuery(name)));

/** The buttons on the right of the header for signed-in members. */
export function SideActions() {
  const newProfile = useFeatureFlagQuery(FeatureNameEnum.ADD__APP_FEATURE_NEW_PROFILE);
  const { isLoading } = useProfileProgress();
  // There are two versions of the buttons, and a toggle decides. Until it and the profile's progress are known, none is
  // shown, for ten seconds at most; without a toggle by then it is the older one.
  const isWaiting = useWaiting(newProfile.isPlaceholderData || isLoading, 10_000);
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
