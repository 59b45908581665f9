import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { Images } from '@/assets/images';
import { appBrandIcon } from '@/core/brand';
import { t } from '@/core/translations';
import { spellOut } from '@/core/utils';
import {
  Button,
  createStyles,
  CustomHeader,
  FeedbackRequestError,
  Layout,
  Loading,
  Picture,
  Text,
} from '@/design-system';

import { CircularProgress } from './components/CircularProgress';
import { IconWithText } from './components/IconWithText';
import { Timer } from './components/Timer';
import { useTokenController } from './useTokenController';

type Controller = ReturnType<typeof useTokenController>;

/** The number by which a provider knows the member; the member reads it out at the reception. */
export function TokenScreen() {
  const controller = useTokenController();
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('TOKEN.TOKEN')} leftButtonAction={controller.goBack} />}
    >
      <Content {...controller} />
    </Layout>
  );
}

function Content(controller: Controller) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const { isLoading, isError, refetch, tokenData } = controller;
  if (isLoading) {
    return (
      <View style={[styles.waiting, { height: (height * 2) / 3 }]}>
        <Loading itemListMode text={t('COMMON.LOADING')} />
      </View>
    );
  }
  if (isError) {
    return (
      <FeedbackRequestError
        title={t('TOKEN.ERROR_OCCURRED_WHILE_LOADING_INFORMATION')}
        subtitle={t('COMMON.PLEASE_TRY_AGAIN')}
        onRetry={() => void refetch()}
      />
    );
  }
  return (
    <View style={styles.content}>
      {tokenData.token ? <Token key={tokenData.endsAt} {...controller} /> : <NoToken />}
      <Owner {...controller} />
    </View>
  );
}

function NoToken() {
  const styles = useStyles();
  return (
    <View style={[styles.card, styles.empty]}>
      <Text role="heading" bold center size={20} color="GRAY_DARK">
        {t('TOKEN.NO_TOKEN_GENERATED')}
      </Text>
      <Text center size={16} color="GRAY_SECONDARY">
        {t('TOKEN.TOKEN_WILL_ONLY_BE_GENERATED_WHEN_REQUESTED_BY_PROVIDER')}
      </Text>
      <Picture image={Images.loadPage} alt="" />
    </View>
  );
}

const number = { bold: true, size: 24, color: 'GRAY_DARK', maxFontSizeMultiplier: 1.2 } as const;

function Token({ tokenData, goToHome }: Controller) {
  const styles = useStyles();
  const [showToken, setShowToken] = useState(true);
  return (
    <View style={styles.card}>
      <Text size={16} color="GRAY_DARK">
        {t('TOKEN.PRESENT_THE_TOKEN_NUMBER')}
      </Text>
      <View style={styles.ring}>
        <CircularProgress duration={tokenData.secondsForExpiration} />
        <View style={styles.middle}>
          {showToken ? (
            <Text {...number} spoken={spellOut(tokenData.token)}>
              {tokenData.token}
            </Text>
          ) : (
            <Text {...number} aria-hidden>
              --- ---
            </Text>
          )}
        </View>
      </View>
      <Timer
        totalSeconds={tokenData.secondsForExpiration}
        funcWhenTimeUp={() => setShowToken(false)}
        isTimeUp={showToken}
      />
      {!showToken && (
        <Button mode="contained" style={styles.home} onPress={goToHome}>
          {t('TOKEN.GO_TO_THE_HOME')}
        </Button>
      )}
    </View>
  );
}

function Owner({ nameBeneficiary, selectedBeneficiary, numberPlan, numberANS }: Controller) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text bold size={14} color="GRAY_SECONDARY">
        {t('TOKEN.BENEFICIARY_AND_PLAN')}
      </Text>
      <IconWithText iconName="account-circle-filled" text={nameBeneficiary} />
      <IconWithText
        iconName={appBrandIcon}
        text={selectedBeneficiary?.nmPlano ?? ''}
        numberPlan={numberPlan}
        numberANS={numberANS}
      />
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  waiting: { justifyContent: 'center' },
  content: { padding: 16, gap: 16 },
  card: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: colors.WHITE },
  empty: { alignItems: 'center', padding: 24 },
  ring: { alignSelf: 'center' },
  middle: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  home: { alignSelf: 'center', width: '96%' },
}));
