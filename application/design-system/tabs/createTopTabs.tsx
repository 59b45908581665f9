/*
 * Builds a tab navigator on React Navigation's `TabRouter`, with its buttons at the top and its
 * pages beneath. The router's state says which tab is open; buttons and swipes both go through
 * `press`, which emits `tabPress` and then asks the router to jump. Pages are mounted on first
 * opening and afterwards only hidden.
 */
import {
  createNavigatorFactory,
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type NavigatorTypeBagBase,
  type ParamListBase,
  type StaticConfig,
  type TabActionHelpers,
  type TabNavigationState,
  type TabRouterOptions,
  type TypedNavigator,
} from '@react-navigation/native';
import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconName } from '../foundation/Icon';
import { RoomAbove } from '../foundation/roomAbove';
import { useLargeLetters } from '../foundation/useLargeLetters';
import { TopTab, TopTabBar } from './TopTabBar';
import { useSidewaysSwipe } from './useSidewaysSwipe';

export type TopTabOptions = {
  title?: string;
  icon?: IconName;
  /** draws something around the tab, such as a hint that points at it */
  around?: (tab: ReactElement) => ReactElement;
};
/**
 * A listener may call `preventDefault` on this event to keep the tab from opening.
 */
type TopTabEvents = { tabPress: { data: undefined; canPreventDefault: true } };
type State = TabNavigationState<ParamListBase>;
type Navigation<Routes extends ParamListBase> = NavigationProp<
  Routes,
  keyof Routes,
  undefined,
  TabNavigationState<Routes>,
  TopTabOptions,
  TopTabEvents
> &
  TabActionHelpers<Routes>;

type TopTabsProps = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  State,
  TopTabOptions,
  TopTabEvents,
  Navigation<ParamListBase>
> & {
  /** keeps the member on the open tab: neither buttons nor swiping */
  hidesTabs?: boolean;
};

function TopTabs({ hidesTabs = false, ...others }: TopTabsProps) {
  // `backBehavior` comes after the spread, so nothing in `others` can replace it.
  const { state, navigation, descriptors, NavigationContent } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TopTabOptions,
    TopTabEvents
    // Going back leaves the screen, whichever tab is open.
  >(TabRouter, { ...others, backBehavior: 'none' });
  const { routes, index: open } = state;

  // A tab is drawn when it is first opened, and then stays as the member left it.
  const [opened, setOpened] = useState<readonly string[]>([]);
  const openKey = routes[open]!.key;
  // Setting state while rendering makes React render again at once; the `includes` check ends that
  // after one extra pass. With two tabs the list grows from [] to [first] and, once the second is
  // opened, to [first, second].
  if (!opened.includes(openKey)) setOpened([...opened, openKey]);

  const press = (index: number) => {
    // A swipe can ask for an index outside the list: on the last of two tabs, `open + 1` is 2,
    // there is no such route, and nothing happens.
    const route = routes[index];
    if (!route) return;
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    // Pressing the open tab still emits the event, so listeners hear it, but there is no jump. The
    // route's own params go along so that the tab keeps them.
    if (index !== open && !event.defaultPrevented) navigation.jumpTo(route.name, route.params);
  };
  const isColumn = useLargeLetters();
  // Where the pages begin below their parent's top. It is 0 until the first layout, and follows
  // when the bar grows or disappears.
  const [top, setTop] = useState(0);
  // The hook takes up the newest callback after each render, so `open` is current when the finger
  // lets go.
  const swipe = useSidewaysSwipe((by) => press(open + by));

  return (
    <NavigationContent>
      {!hidesTabs && (
        <TopTabBar>
          {routes.map(({ key, name }, index) => {
            // Without a title the route's name is shown, and without `around` the tab is drawn as
            // it is.
            const { title = name, icon, around = (tab) => tab } = descriptors[key]!.options;
            return (
              <View key={key} style={[styles.tab, isColumn && styles.row]}>
                {around(<TopTab title={title} icon={icon} isOpen={index === open} onPress={() => press(index)} />)}
              </View>
            );
          })}
        </TopTabBar>
      )}
      <View style={styles.fill} onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)} {...(!hidesTabs && swipe)}>
        {routes.map(({ key }, index) =>
          opened.includes(key) || index === open ? (
            <View key={key} aria-hidden={index !== open} style={index === open ? styles.fill : styles.away}>
              <RoomAbove value={top}>{descriptors[key]!.render()}</RoomAbove>
            </View>
          ) : null,
        )}
      </View>
    </NavigationContent>
  );
}

/** Tabs at the top of a screen, each a route of its own. */
export function createTopTabs<
  const Routes extends ParamListBase,
  const TypeBag extends NavigatorTypeBagBase = {
    /**
     * These types tie screen names, params and options to `Routes`; they do nothing at run time.
     */
    ParamList: Routes;
    NavigatorID: undefined;
    State: TabNavigationState<Routes>;
    ScreenOptions: TopTabOptions;
    EventMap: TopTabEvents;
    NavigationList: { [Name in keyof Routes]: Navigation<Routes> };
    Navigator: typeof TopTabs;
  },
>(): TypedNavigator<TypeBag, StaticConfig<TypeBag> | undefined> {
  return createNavigatorFactory(TopTabs)();
}

/**
 * `away` hides a page but leaves it mounted, which keeps its state. A basis of 0 gives tabs in a
 * row equal widths; in a column it would apply to their height, so `row` sets it back to the
 * content's size.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  away: { display: 'none' },
  tab: { flexGrow: 1, flexBasis: 0 },
  row: { flexBasis: 'auto' },
});
