import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import {
  Button,
  ButtonBox,
  createStyles,
  Feedback,
  FeedbackRequestError,
  Layout,
  Loading,
  LoadingModal,
  Skeleton,
  useLargeLetters,
} from '@/design-system';
import { CHAT_FLOW, ChatRoomFlow, logOpenChatEvent, useWebView } from '@/features/online-chat';

import { CardsHolder } from '../../components/CardsHolder';
import { Info } from '../../components/Info';
import { WalletButton } from '../../components/WalletButton';
import { OfflineScreen } from './OfflineScreen';
import type { UserCardController } from './useUserCardController';

export function UserCardLayout(props: UserCardController) {
  const themed = useStyles();
  const { data, loading, isConnected, reload, isSaving } = props;

  if (loading === loadingStatesEnum.PENDING) {
    return (
      <View style={themed.waiting}>
        <Loading variation="secondary" text={t('COMMON.LOADING')} />
      </View>
    );
  }
  if (loading === loadingStatesEnum.ERROR) {
    return (
      <Layout>
        <FeedbackRequestError onRetry={reload} />
      </Layout>
    );
  }
  return (
    <>
      <LoadingModal visible={isSaving} text={t('COMMON.SAVING_IMAGE')} />
      {!isConnected ? (
        <OfflineScreen {...props} data={data ?? []} />
      ) : data?.length === 0 ? (
        <Unavailable />
      ) : (
        <OnlineScreen {...props} />
      )}
    </>
  );
}

function OnlineScreen({ data, index, setIndex, planType, ...props }: UserCardController) {
  return (
    <Layout backgroundColor="GRAY_BACKGROUND" footer={<Actions {...props} />}>
      <CardsHolder
        infoData={data}
        outIndex={index}
        setIndex={setIndex}
        planType={planType}
        viewShotRef={props.viewShotRef}
        handleChangeBeneficiary={props.handleChangeBeneficiary}
      />
      <Info data={data?.[index]} />
    </Layout>
  );
}

type ActionsProps = Omit<UserCardController, 'data' | 'index' | 'setIndex' | 'planType'>;

function Actions({ isWalletUnknown, shouldShowWalletButton, ...props }: ActionsProps) {
  const isStacked = useLargeLetters();
  // Until it is known whether there is a wallet button, no button shows: the other one would move when it appears.
  if (isWalletUnknown) return <Skeleton infinite rounded radius={22} width="100%" height={44} />;
  return (
    <View style={[styles.footer, isStacked && styles.stacked]}>
      {shouldShowWalletButton && (
        <View style={!isStacked && styles.half}>
          <WalletButton disabled={props.isDownloadingWallet} onPress={() => void props.onAddUserCardToWallet()} />
        </View>
      )}
      <Button mode="outlined" style={!isStacked && styles.half} onPress={() => void props.handleSaveCardPicture()}>
        {t('COMMON.SAVE_IMAGE')}
      </Button>
    </View>
  );
}

function Unavailable() {
  const { loadingUrl, handleChangeRouteWebView } = useWebView();
  const openChat = () => {
    void handleChangeRouteWebView(ChatRoomFlow.SAC);
    void logOpenChatEvent({ chatRoom: ChatRoomFlow.SAC, chatFlow: CHAT_FLOW.USERCARD });
  };
  return (
    <Layout>
      <Feedback
        iconType="disable"
        icon="image-not-supported-filled"
        alignCenterSubtitle
        title={t('USER_CARD.USER_CARD_UNAVAILABLE')}
        subtitle={t('COMMON.LOOK_RESOURCES_HUMAN')}
      >
        <ButtonBox>
          <Button mode="outlined" loading={loadingUrl === loadingStatesEnum.PENDING} onPress={openChat}>
            {t('COMMON.START_CHAT_ONLINE')}
          </Button>
        </ButtonBox>
      </Feedback>
    </Layout>
  );
}

const useStyles = createStyles((colors) => ({
  waiting: { flex: 1, backgroundColor: colors.COMPANY_COLOR || colors.PRIMARY },
}));

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', gap: 8, width: '100%' },
  stacked: { flexDirection: 'column' },
  half: { flex: 1, minWidth: 0 },
});
