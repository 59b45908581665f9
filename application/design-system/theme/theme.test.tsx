/*
 * Checks the way from a card model's name to a variant, its colours, the stored state and the
 * themes built from it. The store and AsyncStorage outlive a single test, hence the reset before
 * each one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import {
  buildPaperTheme,
  buildStyledTheme,
  colors,
  defaultCompanyColors,
  DynamicThemeProvider,
  getColorsForVariant,
  ORBELLE,
  useTheme,
  useThemeStore,
  VELMIRIA,
  ZANTORA,
} from '.';
import { restoreTheme } from './themeStore';

const key = 'rirudivir-theme-storage';
const store = () => useThemeStore.getState();
/**
 * Reads what was really written, past the store. With nothing stored the result is undefined.
 */
const stored = async () => JSON.parse((await AsyncStorage.getItem(key)) ?? '{}').state;

beforeEach(() => store().resetTheme());

// Case and outer spaces don't matter, and unknown words give the default. 'constructor' is a name
// that plain objects inherit, so a careless lookup by key would find something there.
test.each([
  [' ZanTora ', 'zantora', ZANTORA],
  ['VELMIRIA', 'velmiria', VELMIRIA],
  ['velmiria', 'velmiria', VELMIRIA],
  ['Orbelle', 'orbelle', ORBELLE],
  ['Plavo', 'default', defaultCompanyColors],
  ['constructor', 'default', defaultCompanyColors],
])('the card model "%s" chooses the variant %s', async (word, themeVariant, companyColors) => {
  store().setThemeFromWallet(word);
  expect(store()).toMatchObject({ themeVariant, companyColors, dsModelo: word });
  // `dsModelo` keeps the word exactly as it came, spaces included. The colours aren't stored, so a
  // changed palette reaches members who already have a variant saved.
  expect(await stored()).toEqual({ themeVariant, dsModelo: word });

  store().resetTheme();
  expect(store()).toMatchObject({ themeVariant: 'default', companyColors: defaultCompanyColors, dsModelo: null });
  expect(await stored()).toEqual({ themeVariant: 'default', dsModelo: null });
});

// The stored variant decides: a missing or unknown one gives the default, whatever `dsModelo`
// says.
test.each([
  [{ themeVariant: 'orbelle', dsModelo: 'Orbelle' }, 'orbelle', ORBELLE],
  [{ dsModelo: 'Plavo' }, 'default', defaultCompanyColors],
  [{ themeVariant: 'gone' }, 'default', defaultCompanyColors],
])('the next start takes up %j', async (state, themeVariant, companyColors) => {
  // Written by hand in the stored shape, with `state` beside `version`, and then read back as at a
  // start.
  await AsyncStorage.setItem(key, JSON.stringify({ state, version: 0 }));
  await restoreTheme();
  expect(store()).toMatchObject({ themeVariant, companyColors });
});

test('the plan line colours brand surfaces and leaves the rest alone', () => {
  const velmiria = getColorsForVariant('velmiria');
  const { colors: themed } = buildPaperTheme(velmiria);
  expect(buildStyledTheme(velmiria).colors.COMPANY_COLOR).toBe('#1d1d1b');
  // `COMPANY_COLOR` follows the plan line while `primary` and the buttons keep the default blue.
  expect(themed).toMatchObject({
    COMPANY_COLOR: '#1d1d1b',
    primary: '#1539AA',
    BUTTON_PRIMARY: '#1539AA',
    PRIMARY_LIGHT: '#1976D2',
    error: '#EF402F',
  });
  // The fixed `colors` don't follow the plan line, and their `PRIMARY_LIGHT` differs from the
  // themed one.
  expect(colors).toMatchObject({ COMPANY_COLOR: '#1539AA', PRIMARY_LIGHT: '#0054B8' });
});

test('a change of plan line recolours what is on the screen', async () => {
  const Probe = () => <Text>{useTheme().colors.HIGHLIGHT_ITEM}</Text>;
  await render(
    <DynamicThemeProvider>
      <Probe />
    </DynamicThemeProvider>,
  );
  // '#b79969' is Zantora's highlight and not its company colour, so finding it shows that the
  // right field was redrawn.
  act(() => store().setThemeFromWallet('Zantora'));
  expect(screen.getByText('#b79969')).toBeTruthy();
});
