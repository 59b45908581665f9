import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { keyValue } from '@/core/platform/keyValue';
import { SendError } from '@/core/reporting';
import { FlowStorageConfig } from '@/core/storage';
import { carried, goBack } from '@/navigation/moves';

import { Flow, type Known } from '../kit/Flow';
import { FirstAccessBannerScreen } from './FirstAccessBannerScreen';
import { FirstAccessScreensEnum } from './FirstAccessScreensEnum';
import { SetNewDataAndPasswordScreen } from './SetNewDataAndPasswordScreen';
import { SetPasswordSuccessScreen } from './SetPasswordSuccessScreen';

const forgetTokens = () => keyValue.multiRemove(Object.values(FlowStorageConfig.firstAccess.paths)).catch(SendError);

/**
 * Members of the former app give their contacts and set a password for this one. The sign-in opens it with their access
 * code and leaves tokens that serve this flow alone.
 */
export function FirstAccessNavigator() {
  const { params } = useRoute() as { params?: { carried?: string } };
  const [access] = useState(() => carried<Known['access']>(params));
  useEffect(() => {
    if (!access) goBack();
    return () => void forgetTokens();
  }, [access]);

  if (!access) return null;
  return (
    <Flow
      known={{ access }}
      steps={{
        [FirstAccessScreensEnum.BANNER]: { component: FirstAccessBannerScreen },
        [FirstAccessScreensEnum.SET_NEW_DATA_AND_PASSWORD]: { component: SetNewDataAndPasswordScreen },
        [FirstAccessScreensEnum.SET_PASSWORD_SUCCESS]: { component: SetPasswordSuccessScreen, needs: 'password' },
      }}
    />
  );
}
