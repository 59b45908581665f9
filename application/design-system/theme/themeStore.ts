import { keyValue } from '@/core/platform/keyValue';
import { SendError } from '@/core/reporting';
import { create } from 'zustand';

import defaultColors, { ORBELLE, VELMIRIA, ZANTORA, type CompanyColors } from './companyColors';

const variants = { default: defaultColors, velmiria: VELMIRIA, orbelle: ORBELLE, zantora: ZANTORA };
export type ThemeVariant = keyof typeof variants;

interface ThemeState {
  themeVariant: ThemeVariant;
  companyColors: CompanyColors;
  /** The model word of the member card that chose the variant, as received. */
  dsModelo: string | null;
  setThemeFromWallet: (dsModelo: string) => void;
  resetTheme: () => void;
}

const isVariant = (name: string): name is ThemeVariant => Object.hasOwn(variants, name);

export function getColorsForVariant(variant: string): CompanyColors {
  return isVariant(variant) ? variants[variant] : defaultColors;
}

export function mapDsModeloToVariant(dsModelo: string): ThemeVariant {
  const word = dsModelo.toLowerCase().trim();
  return isVariant(word) ? word : 'default';
}

const initial = { themeVariant: 'default', companyColors: defaultColors, dsModelo: null } as const;

/** The colours of the member's plan line. */
export const useThemeStore = create<ThemeState>()((set) => ({
  ...initial,
  setThemeFromWallet: (dsModelo) => {
    const themeVariant = mapDsModeloToVariant(dsModelo);
    set({ themeVariant, companyColors: getColorsForVariant(themeVariant), dsModelo });
  },
  resetTheme: () => set(initial),
}));

const STORED = 'rirudivir-theme-storage';

/** The next start shows the colours at once: they are kept on the phone. */
export async function restoreTheme(): Promise<void> {
  const { state } = JSON.parse((await keyValue.getItem(STORED)) ?? '{}') as { state?: Partial<ThemeState> };
  const themeVariant = mapDsModeloToVariant(state?.themeVariant ?? 'default');
  const companyColors = getColorsForVariant(themeVariant);
  useThemeStore.setState({ themeVariant, companyColors, dsModelo: state?.dsModelo ?? null });
}

restoreTheme().catch(SendError);
useThemeStore.subscribe(({ themeVariant, dsModelo }) => {
  keyValue.setItem(STORED, JSON.stringify({ state: { themeVariant, dsModelo }, version: 0 })).catch(SendError);
});
