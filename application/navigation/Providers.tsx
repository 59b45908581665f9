import type { ComponentType, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { PersistentReactQueryProvider } from '@/core/query';
import { AuthContextProvider } from '@/core/session';
import {
  DynamicThemeProvider,
  ExpiredTokenModalProvider,
  OverlayProvider,
  ToastProvider,
  UnexpectedErrorModalProvider,
} from '@/design-system';
import { ConciergeProvider } from '@/features/concierge';
import { StartBookingProvider } from '@/features/start-booking';
import { TeleHealthUrgencyProvider } from '@/features/urgent-care';

import { DrawerProfileProvider } from './drawer';
import { QAModeProvider } from './QAModeProvider';

interface Props {
  children: ReactNode;
}
type State = ComponentType<Props>;

/** The providers around the whole app. The first one is the outermost, and each can use those before it. */
const appWide: State[] = [
  SafeAreaProvider,
  OverlayProvider,
  DynamicThemeProvider,
  ToastProvider,
  PersistentReactQueryProvider,
  AuthContextProvider,
  TeleHealthUrgencyProvider,
  UnexpectedErrorModalProvider,
  ExpiredTokenModalProvider,
  QAModeProvider,
];

/** The providers around all screens of a signed-in member. The first one is the outermost. */
const signedIn: State[] = [DrawerProfileProvider, ConciergeProvider, StartBookingProvider];

const around = (states: State[], children: ReactNode) =>
  states.reduceRight((inside, Wrapper) => <Wrapper>{inside}</Wrapper>, children);

export const Providers = ({ children }: Props) => around(appWide, children);
export const SignedInStates = ({ children }: Props) => around(signedIn, children);
