import { useContext, useEffect, useRef, useState, type ReactElement, type ReactNode, type RefObject } from 'react';
import {
  Keyboard,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type FlatList,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/translations';

import { useIsMemberAbove } from '../overlay/Overlay';
import { useTheme, type ThemeColor } from '../theme';
import { Held } from './CustomHeader';
import { GeneralFab, ReportBugFab, ScrollFab } from './Fabs';
import { FooterBox, type FooterBoxProps } from './FooterBox';
import FooterLabels from './FooterLabels';
import type { IconName } from './Icon';
import { Container, ScrollContainer, ScrollViewContainer } from './LayoutStyles';
import { RoomAbove } from './roomAbove';
import { bringFieldIntoSight } from './sight';
import './texts';
import { useLargeLetters } from './useLargeLetters';
import { useLock } from './useLock';
import { useShowFab } from './useShowFab';

export interface LayoutProps {
  children?: ReactNode;
  /** Stands above the content and does not scroll. */
  header?: ReactElement | null;
  /** Stands under the header. Letters so large that it would leave no room let it scroll with the content. */
  band?: ReactNode;
  /** Stands below the content and does not scroll. */
  footer?: ReactElement | null;
  footerOptions?: FooterBoxProps;
  /** Colour of the content area, by value or by name. */
  backgroundColor?: ThemeColor | (string & {});
  /** For screens that scroll a list of their own. */
  disableScrollView?: boolean;
  /** Style of the content area of such screens. */
  styles?: StyleProp<ViewStyle>;
  /** For screens that scroll and contain a list that draws only its visible rows. */
  useFlatlist?: boolean;
  scrollFab?: boolean;
  scrollFabSectionList?: boolean;
  flatListRef?: RefObject<Pick<FlatList, 'scrollToOffset'> | null>;
  customHandleScrollToTop?: () => void;
  externalScrollRef?: RefObject<ScrollView | null>;
  onScroll?: ScrollViewProps['onScroll'];
  generalFab?: boolean;
  generalFabOptions?: { title?: string; icon?: IconName };
  /** What the general button does. */
  openDrawer?: () => void;
  reportBugFab?: boolean;
  reportFabPress?: () => void;
  showFooterLabels?: boolean;
  /** Lets an empty state stand in the middle. */
  emptyStateCentralize?: boolean;
  scrollContainerStyles?: StyleProp<ViewStyle>;
  /** While a form is on its way nothing in the content can be pressed or changed: what was sent is what stands there. */
  isBusy?: boolean;
  /** Like `isBusy`, and nobody leaves before the answer: coming late, it would change what they have done since. */
  isHeld?: boolean;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  /** The field that is filled in stays in sight as the keyboard takes its room. */
  automaticallyAdjustKeyboardInsets?: boolean;
}

/** The frame of a screen: header, scrolling content, floating buttons, footer. */
export default function Layout({
  children,
  header,
  band,
  footer,
  footerOptions,
  backgroundColor,
  disableScrollView = false,
  styles: plainStyles,
  useFlatlist = false,
  scrollFab = false,
  scrollFabSectionList = false,
  flatListRef,
  customHandleScrollToTop,
  externalScrollRef,
  onScroll,
  generalFab = false,
  generalFabOptions,
  openDrawer,
  reportBugFab = false,
  reportFabPress,
  showFooterLabels = false,
  emptyStateCentralize = false,
  scrollContainerStyles,
  isHeld,
  isBusy = isHeld ?? false,
  keyboardShouldPersistTaps = 'handled',
  automaticallyAdjustKeyboardInsets = true,
}: LayoutProps) {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isBandScrolling = useLargeLetters() && !disableScrollView;
  const hasKeyboard = useKeyboard();
  const { height, fontScale } = useWindowDimensions();
  // On small phones and with large letters, keyboard and footer would leave no room to see what is typed. Then the
  // footer scrolls with the content, at its end.
  const isFooterInTheWay = hasKeyboard && height / fontScale < 600;
  const isMemberAbove = useIsMemberAbove();
  const { showScrollFab, handleScroll } = useShowFab();
  const ownScrollRef = useRef<ScrollView>(null);
  const scrollRef = externalScrollRef ?? ownScrollRef;
  const plainRef = useRef<View>(null);
  useLock(disableScrollView ? plainRef : scrollRef, isBusy);
  const keepFieldInSight = () => {
    // If the member types in a list above the page, the keyboard isn't there for a field of the page.
    if (automaticallyAdjustKeyboardInsets && hasKeyboard && !isMemberAbove())
      void bringFieldIntoSight(scrollRef.current);
  };
  const areaColor = backgroundColor && (colors[backgroundColor as ThemeColor] ?? backgroundColor);

  const scrollToTop = () => {
    if (flatListRef) flatListRef.current?.scrollToOffset({ offset: 0, animated: true });
    else scrollRef.current?.scrollTo({ y: 0, animated: true });
  };

  const foot = footer && (
    <FooterBox hideIosBottomSpace={hasKeyboard} {...footerOptions}>
      {footer}
    </FooterBox>
  );
  return (
    <ScrollViewContainer keyboardVerticalOffset={useContext(RoomAbove)}>
      <Container>
        <Held value={isHeld}>{header}</Held>
        {!isBandScrolling && band}
        {disableScrollView ? (
          <View
            ref={plainRef}
            aria-hidden={isBusy}
            style={[styles.plain, { backgroundColor: areaColor }, plainStyles, isBusy && styles.locked]}
          >
            {children}
          </View>
        ) : (
          <ScrollContainer
            ref={scrollRef}
            aria-hidden={isBusy}
            backgroundColor={areaColor}
            showsVerticalScrollIndicator={false}
            bounces={false}
            scrollEventThrottle={16}
            onScroll={onScroll ?? handleScroll}
            keyboardShouldPersistTaps={keyboardShouldPersistTaps}
            onLayout={keepFieldInSight}
            // The keyboard is there already: another field has taken it over.
            onFocus={keepFieldInSight}
            contentContainerStyle={[
              emptyStateCentralize ? styles.centralized : { paddingBottom: bottom + (scrollFab ? 72 : 20) },
              scrollContainerStyles,
              isBusy && styles.locked,
            ]}
          >
            {isBandScrolling && band}
            {useFlatlist ? (
              <ScrollView
                horizontal
                scrollEnabled={false}
                bounces={false}
                keyboardShouldPersistTaps={keyboardShouldPersistTaps}
                contentContainerStyle={styles.listHolder}
              >
                {children}
              </ScrollView>
            ) : (
              children
            )}
            {showFooterLabels && <FooterLabels />}
            {isFooterInTheWay && foot}
          </ScrollContainer>
        )}
        {(generalFab || scrollFab) && (
          <View style={styles.fabs}>
            {generalFab && (
              <GeneralFab
                title={generalFabOptions?.title || t('LAYOUT.FILTER_OR_SORT')}
                mode="contained"
                icon={generalFabOptions?.icon || 'filter-app'}
                iconSize={24}
                onPress={openDrawer}
              />
            )}
            {(showScrollFab || scrollFabSectionList) && (
              <ScrollFab isRaised={generalFab} onPress={customHandleScrollToTop ?? scrollToTop} />
            )}
            {reportBugFab && reportFabPress && <ReportBugFab onPress={reportFabPress} />}
          </View>
        )}
        {!isFooterInTheWay && foot}
      </Container>
    </ScrollViewContainer>
  );
}

/** From the moment the keyboard starts to come until it starts to go; Android tells only once it has done so. */
function useKeyboard() {
  const [isThere, setIsThere] = useState(false);
  useEffect(() => {
    const time = Platform.OS === 'ios' ? 'Will' : 'Did';
    const notices = [
      Keyboard.addListener(`keyboard${time}Show`, () => setIsThere(true)),
      Keyboard.addListener(`keyboard${time}Hide`, () => setIsThere(false)),
    ];
    return () => notices.forEach((notice) => notice.remove());
  }, []);
  return isThere;
}

const styles = StyleSheet.create({
  plain: { flex: 1 },
  locked: { pointerEvents: 'none' },
  centralized: { flexGrow: 1 },
  listHolder: { flexDirection: 'column', flexGrow: 0, width: '100%', height: '100%' },
  fabs: { flexDirection: 'row', justifyContent: 'flex-end', width: '100%' },
});
