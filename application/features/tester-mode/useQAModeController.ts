import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useRef, useState } from 'react';
import { Dimensions, Share } from 'react-native';

import { copyText } from '@/core/platform/clipboard';
import { SendError } from '@/core/reporting';
import { settings } from '@/core/settings';
import { FeatureFlagService, FeatureNameEnum } from '@/core/toggles';
import { t } from '@/core/translations';
import { useToast } from '@/design-system';

import { curlOf } from './curl';
import { recordRequests } from './recordRequests';
import { reportOf } from './reportOf';
import { MAX_LOGS, type QALogEntry } from './types';

const screenWidth = Dimensions.get('window').width;

function useIsEnabled(): boolean {
  const { data = false } = useQuery({
    queryKey: [FeatureNameEnum.QA_MODE],
    queryFn: async () => {
      const { statusCode, body } = await new FeatureFlagService().isQAMode();
      return statusCode === 200 && body?.enabled === true;
    },
  });
  return data;
}

/** Calls back at the fifth tap within a second. */
function useFiveTaps(onFifth: () => void) {
  const taps = useRef<number[]>([]);
  return (positionInSquare: number) => {
    if (positionInSquare > screenWidth * 0.3) return;
    const now = Date.now();
    taps.current = [...taps.current.filter((time) => now - time < 1000), now];
    if (taps.current.length < 5) return;
    taps.current = [];
    onFifth();
  };
}

export function useQAModeController() {
  const isEnabledFeatureFlag = useIsEnabled();
  const { createToast } = useToast();
  const [logs, setLogs] = useState<QALogEntry[]>([]);
  const [showPasswordForm, setShowPasswordForm] = useState(false);
  const [showLogs, setShowLogs] = useState(false);
  const [showQAMode, setShowQAMode] = useState(false);

  useEffect(() => {
    if (!isEnabledFeatureFlag) return undefined;
    return recordRequests((entry) => setLogs((former) => [entry, ...former].slice(0, MAX_LOGS)));
  }, [isEnabledFeatureFlag]);

  const actions = useMemo(() => {
    const copyValueToClipboard = (text: string) => {
      const tell = () => createToast({ title: t('QA_MODE.COPIED_SUCCESS'), duration: 1500 });
      copyText(text).then(tell, SendError);
    };
    return {
      copyValueToClipboard,
      copyCurlToClipboard: (entry: QALogEntry) => copyValueToClipboard(curlOf(entry)),
      sharedData: (entry: QALogEntry) => {
        Share.share({ title: t('QA_MODE.REQUEST_DATA'), message: reportOf(entry) }).catch(() =>
          createToast({ title: t('QA_MODE.SHARED_ERROR'), duration: 2000 }),
        );
      },
    };
  }, [createToast]);

  return {
    isEnabledFeatureFlag,
    handleTouch: useFiveTaps(() => setShowPasswordForm(true)),
    showPasswordForm,
    toggleShowPasswordForm: () => setShowPasswordForm(!showPasswordForm),
    /** Opens the log for as long as the app runs, if this is the password. */
    unlock: (password: string) => {
      const isRight = password !== '' && password === settings.PASS_QA_MODE;
      if (isRight) {
        setShowLogs(true);
        setShowPasswordForm(false);
      }
      return isRight;
    },
    showLogs,
    showQAMode,
    toggleShowQAMode: () => setShowQAMode(!showQAMode),
    logs,
    clearLogs: () => setLogs([]),
    ...actions,
  };
}
