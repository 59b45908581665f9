import { keyValue } from '@/core/platform/keyValue';
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';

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

/** The colours of the member's plan line. Kept on the phone, so that the next start shows them at once. */
export const useThemeStore = create<ThemeState>()(
  persist(
    (set) => ({
      ...initial,
      setThemeFromWallet: (dsModelo) => {
        const themeVariant = mapDsModeloToVariant(dsModelo);
        set({ themeVariant, companyColors: getColorsForVariant(themeVariant), dsModelo });
      },
      resetTheme: () => set(initial),
    }),
    {
      name: 'rirudivir-theme-storage',
      storage: createJSONStorage(() => keyValue),
      partialize: ({ themeVariant, dsModelo }) => ({ themeVariant, dsModelo }),
      merge: (stored, running) => {
        const { themeVariant = 'default', dsModelo = null } = (stored ?? {}) as Partial<ThemeState>;
        const known = mapDsModeloToVariant(themeVariant);
        return { ...running, themeVariant: known, companyColors: getColorsForVariant(known), dsModelo };
      },
    },
  ),
);
