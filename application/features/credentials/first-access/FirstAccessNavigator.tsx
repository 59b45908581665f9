import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { forgetFirstAccessTokens } from '@/features/sign-in';
import { carried } from '@/navigation/carried';
import { goBack } from '@/navigation/moves';

import { Flow, type Known } from '../kit/Flow';
import { FirstAccessBannerScreen } from './FirstAccessBannerScreen';
import { FirstAccessScreensEnum } from './FirstAccessScreensEnum';
import { SetNewDataAndPasswordScreen } from './SetNewDataAndPasswordScreen';
import { SetPasswordSuccessScreen } from './SetPasswordSuccessScreen';

/**
 * Members of the former app give their contacts and set a password for this one. The sign-in opens it with their access
 * code and leaves tokens that serve this flow alone.
 */
export function FirstAccessNavigator() {
  const { params } = useRoute() as { params?: { carried?: string } };
  const [access] = useState(() => carried<Known['access']>(params));
  useEffect(() => {
    if (!access) goBack();
    return () => void forgetFirstAccessTokens();
  }, [access]);

  if (!access) return null;
  return (
    <Flow
      known={{ access }}
      steps={{
        [FirstAccessScreensEnum.BANNER]: { Screen: FirstAccessBannerScreen },
        [FirstAccessScreensEnum.SET_NEW_DATA_AND_PASSWORD]: { Screen: SetNewDataAndPasswordScreen },
        [FirstAccessScreensEnum.SET_PASSWORD_SUCCESS]: { Screen: SetPasswordSuccessScreen, needs: 'password' },
      }}
    />
  );
}
