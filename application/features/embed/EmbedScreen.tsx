import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { canOpenAddress } from '@/core/platform/links';
import { isWebAddress } from '@/core/platform/webFrame';
import { t } from '@/core/translations';
import { CustomHeader, Feedback, Layout, OneMember, useTheme, WebPage } from '@/design-system';
import { carried } from '@/navigation/carried';
import { goBack, goHome } from '@/navigation/moves';

export type EmbedParams = {
  url?: string;
  title?: string;
  /** a close icon that leads home, in place of the way back */
  hasClose?: boolean;
  /** keeps nothing of the visit */
  incognito?: boolean;
  /** shows the top 50 points of the page too, where most pages repeat the title */
  noMargin?: boolean;
  carried?: string;
};

/** What travels in memory: `goTo(Screens.EMBED, undefined, { url, title }, { onEmbedScreenClose })`. */
export type EmbedCarried = {
  /** called before the member leaves by the header */
  onEmbedScreenClose?: () => void;
};

interface Props {
  route: { params?: EmbedParams };
}

/** A web page of the operator under the app's own header. It may know who the member is. */
export const EmbedScreen = (props: Props) => (
  <OneMember>
    <Page {...props} />
  </OneMember>
);

function Page({ route: { params = {} } }: Props) {
  const { url, title, hasClose = false, incognito = false, noMargin = false } = params;
  const { colors } = useTheme();
  const [canOpen, fail] = useCanOpen(url);
  const { onEmbedScreenClose } = carried<EmbedCarried>(params) ?? {};
  const leave = (go: () => void) => () => {
    onEmbedScreenClose?.();
    go();
  };
  const band = { title, style: { backgroundColor: colors.COMPANY_COLOR } };

  if (canOpen === false) {
    return (
      <Layout emptyStateCentralize header={<CustomHeader {...band} rightButtonAction={leave(goBack)} />}>
        <ResultContainer>
          <Feedback
            iconType="errored"
            title={say(t('EMBED.ERROR_OCCURRED_LOADING_THE'), title)}
            subtitle={`${say(t('EMBED.NOT_POSSIBLE_ACCESS_THE'), title)}. ${t('COMMON.TRY_AGAIN_LATER')}`}
            alignCenterSubtitle
          />
        </ResultContainer>
      </Layout>
    );
  }
  return (
    <Layout
      disableScrollView
      header={
        hasClose ? (
          <CustomHeader {...band} rightButtonAction={leave(goHome)} />
        ) : (
          <CustomHeader {...band} leftButtonAction={leave(goBack)} />
        )
      }
    >
      <WebViewContainer>
        {canOpen && url ? (
          <WebPage url={url} title={title} incognito={incognito} onFail={fail} style={!noMargin && styles.higher} />
        ) : null}
      </WebViewContainer>
    </Layout>
  );
}

const say = (text: string, title?: string) => [text, title].filter(Boolean).join(' ');

/** Whether the page can be shown, nothing while the phone has not answered yet; and the way to say that it cannot. */
export function useCanOpen(url?: string): [canOpen: boolean | undefined, fail: () => void] {
  const [answer, setAnswer] = useState<{ url?: string; canOpen: boolean }>();
  useEffect(() => {
    let current = true;
    const tell = (canOpen: boolean) => current && setAnswer({ url, canOpen });
    if (isWebAddress(url)) canOpenAddress(url).then(tell, () => tell(false));
    return () => {
      current = false;
    };
  }, [url]);
  const fail = () => setAnswer({ url, canOpen: false });
  if (!isWebAddress(url)) return [false, fail];
  return [answer?.url === url ? answer?.canOpen : undefined, fail];
}

function ResultContainer({ style, ...others }: ViewProps) {
  return <View style={[styles.result, style]} {...others} />;
}

function WebViewContainer({ style, ...others }: ViewProps) {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.area, { backgroundColor: colors.WHITE, paddingBottom: bottom }, style]} {...others} />;
}

const styles = StyleSheet.create({
  result: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  area: { flex: 1, overflow: 'hidden' },
  higher: { marginTop: -50 },
});
