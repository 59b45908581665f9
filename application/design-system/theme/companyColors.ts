/** The brand colours of a plan line. */
export interface CompanyColors {
  PRIMARY: string;
  SECONDARY: string;
  PRIMARY_DARK: string;
  PRIMARY_LIGHT: string;
  /**
   * May carry its own opacity: the default ends in 1F, which is 31 of 255, or about 12%.
   */
  PRIMARY_INFO_SHADES: string;
  PRIMARY_MAIN: string;
  PRIMARY_MAIN_50: string;
  PRIMARY_20: string;
  PRIMARY_30: string;
  PRIMARY_CONTRAST: string;
  PRIMARY_DARK_TRANSPARENT: string;
  PRIMARY_60: string;
  PRIMARY_50: string;
  PRIMARY_100: string;
  /**
   * This and the next two are the fields that the plan lines below replace. The signed-in band
   * falls back to `PRIMARY` if this one is empty.
   */
  COMPANY_COLOR: string;
  HIGHLIGHT_ITEM: string;
  BACKGROUND_USER_CARD: string;
}

const defaultColors: CompanyColors = {
  PRIMARY: '#1539AA',
  SECONDARY: '#BC5400',
  PRIMARY_DARK: '#002D87',
  PRIMARY_LIGHT: '#1976D2',
  PRIMARY_INFO_SHADES: '#4FC3F71F',
  PRIMARY_MAIN: '#94C5FF',
  PRIMARY_MAIN_50: 'rgba(148, 196, 255, 0.5)',
  PRIMARY_20: '#EDF4FB',
  PRIMARY_30: '#E3EEF9',
  PRIMARY_CONTRAST: '#FFFFFF',
  PRIMARY_DARK_TRANSPARENT: 'rgba(25, 118, 210, 0.12)',
  PRIMARY_60: '#0093C4',
  PRIMARY_50: '#4FC3F7',
  PRIMARY_100: '#204E63',
  COMPANY_COLOR: '#1539AA',
  HIGHLIGHT_ITEM: '#1539AA',
  BACKGROUND_USER_CARD: '#1539AA',
};
export default defaultColors;

/**
 * The spread has to come first, so that the keys after it win. `PRIMARY` and the rest stay as in
 * the default.
 */
export const VELMIRIA: CompanyColors = {
  ...defaultColors,
  COMPANY_COLOR: '#1d1d1b',
  HIGHLIGHT_ITEM: '#1d1d1b',
  BACKGROUND_USER_CARD: '#1d1d1b',
};

export const ORBELLE: CompanyColors = {
  ...defaultColors,
  COMPANY_COLOR: '#717171',
  HIGHLIGHT_ITEM: '#717171',
  BACKGROUND_USER_CARD: '#717171',
};

/**
 * Here the highlight differs from the company colour; the other palettes use one value for both.
 */
export const ZANTORA: CompanyColors = {
  ...defaultColors,
  COMPANY_COLOR: '#203763',
  HIGHLIGHT_ITEM: '#b79969',
  BACKGROUND_USER_CARD: '#203763',
};
