// Opens screens by addresses from outside the app. If the member can't follow an address yet, for example because they
// have to sign in first, it waits until the tabs are open.
import { getPathFromState, getStateFromPath, type LinkingOptions, type ParamListBase } from '@react-navigation/native';
import { Linking, Platform } from 'react-native';

import { appBrandPlansLink, LINK_SCHEME, UNIVERSAL_LINK } from '@/core/brand';
import { isWebAddress } from '@/core/platform/webFrame.types';
import { SchedulingType } from '@/core/vocabulary';
import { openLink } from '@/design-system';

import { connectDeepLinking } from './deepLinking';
import { goTo } from './moves';
import { navigationRef } from './place';
import { Navigators, Screens } from './names';

type Params = Record<string, unknown>;
interface Link {
  route: string;
  screen?: string;
  params?: Params;
  /** The name of the innermost screen to which the address leads. */
  last: string;
}

const prefixes = [`${LINK_SCHEME}://`, ...UNIVERSAL_LINK];

// The library's type allows nested screens only if it knows the parameters of every route.
const config = {
  screens: {
    [Navigators.SIGNED_IN_NAVIGATOR]: {
      screens: {
        [Navigators.MY_HOSPITALIZATION]: {
          screens: {
            HOME: 'servicos/minha-internacao',
            MEDICAL_VISITS: 'servicos/minha-internacao/visitas-medicas',
            OPINION: 'servicos/minha-internacao/pareceres',
            PRESCRIPTION: 'servicos/minha-internacao/prescricoes',
            PROCEDURE: 'servicos/minha-internacao/procedimentos',
            EXAMS: {
              screens: {
                RESULTS_RELEASED: 'servicos/minha-internacao/exames',
                REQUESTED_EXAMS: 'servicos/minha-internacao/exames/solicitados',
              },
            },
            GENERAL_INSTRUCTIONS: 'servicos/minha-internacao/orientacoes-gerais',
            PATIENT_DATA: 'servicos/minha-internacao/dados-do-paciente',
          },
        },
        [Screens.ACCOUNT_OPTIONS]: 'my-profile',
        [Screens.REPORT_BUG]: 'report-bug',
        [Screens.CONTACT_US]: 'contact-us',
        [Screens.CHAT_OPTIONS]: 'chat-options',
        [Navigators.BENEFITS_NAVIGATOR]: 'perks-club',
        [Screens.EMBED]: 'embed/:url/:title',
        [Navigators.SCHEDULE_NAVIGATOR]: 'schedule/:schedulingType',
      },
    },
  },
} as unknown as NonNullable<LinkingOptions<ParamListBase>['config']>;

const { health, teleconsultation, odonto, exam } = SchedulingType;
const bookable: unknown[] = [health, teleconsultation, odonto, exam];

function pageAt(url: unknown): URL | undefined {
  try {
    return isWebAddress(url) ? new URL(url) : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Whether an address belongs to the operator: to the brand's own domain, or to one of the portals whose links open the
 * app.
 */
function isOwnPage(address: string): boolean {
  const { origin, protocol, hostname } = new URL(address);
  const domain = new URL(appBrandPlansLink).hostname.replace(/^www\./, '');
  return UNIVERSAL_LINK.includes(origin) || (protocol === 'https:' && `.${hostname}`.endsWith(`.${domain}`));
}

/** For each screen a check of its parameters. They come from outside, so only the expected form is accepted. */
const checks: Record<string, (params: Params) => boolean> = {
  [Screens.EMBED]: ({ url }) => pageAt(url) !== undefined,
  [Navigators.SCHEDULE_NAVIGATOR]: ({ schedulingType }) => bookable.includes(schedulingType),
};

function pathOf(address: string): string | undefined {
  const prefix = prefixes.find((start) => address.startsWith(start));
  const path = prefix === undefined ? undefined : address.slice(prefix.length);
  // "https://portal.example.net" begins like "https://portal.example", but it belongs to somebody else.
  return path === undefined || prefix?.endsWith('/') || /^([/?#]|$)/.test(path) ? path : undefined;
}

export function readPath(path: string): Link | undefined {
  const [only = ''] = path.split(/[?#]/);
  let outer;
  try {
    outer = getStateFromPath(only, config);
  } catch {
    return undefined; // The address contains an invalid escape sequence.
  }
  const route = outer?.routes[0]?.state?.routes[0];
  if (!route) return undefined;
  const inner = route.state?.routes[0];
  const innermost = inner?.state?.routes[0];
  if (checks[route.name]?.({ ...route.params }) === false) return undefined;
  // The phone must open exactly the address that was checked here.
  if (route.name === Screens.EMBED) {
    const { url, title } = route.params as Params;
    return { route: route.name, params: { url: pageAt(url)!.href, title }, last: route.name };
  }
  return {
    route: route.name,
    screen: inner?.name,
    params: innermost ? { screen: innermost.name } : inner ? undefined : (route.params as Params | undefined),
    last: (innermost ?? inner ?? route).name,
  };
}

let waiting: Link | undefined;
let opened: { key?: string; last: string } | undefined;
let linkedBookings = 0;

function signedInRoutes(): { name: string; key?: string }[] {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const route = root?.routes[root.index];
  return (route?.name === Navigators.SIGNED_IN_NAVIGATOR && route.state?.routes) || [];
}

/** Opens the address that is waiting, if the member can follow it by now. Each address is opened once. */
async function onOpenDeepLinkingUrl(): Promise<void> {
  const link = waiting;
  if (!link || !signedInRoutes().some(({ name }) => name === Navigators.TAB_NAVIGATOR)) return;
  waiting = undefined;
  // A page inside the app may get the phone's camera, microphone and position. So an address from outside may open only
  // the operator's own pages there.
  const address = link.route === Screens.EMBED ? String(link.params?.url) : undefined;
  if (address && !isOwnPage(address)) return openLink(address);
  // Each link begins a new booking.
  const isBooking = link.route === Navigators.SCHEDULE_NAVIGATOR;
  const params = isBooking ? { ...link.params, booking: `link ${(linkedBookings += 1)}` } : link.params;
  goTo(link.route, link.screen, params);
  opened = { key: signedInRoutes().at(-1)?.key, last: link.last };
}

/** Whether the screen that the member sees was opened by an address from outside. */
async function arrivedByDeepLinking(): Promise<boolean> {
  return (
    opened !== undefined &&
    signedInRoutes().at(-1)?.key === opened.key &&
    navigationRef.getCurrentRoute()?.name === opened.last
  );
}

// The tabs may open long after the address has come, for example after a sign-in or after the first choice of a
// beneficiary.
navigationRef.addListener('state', () => void onOpenDeepLinkingUrl());

connectDeepLinking({ onOpenDeepLinkingUrl, arrivedByDeepLinking });

function receive(path: string | undefined): void {
  waiting = (path === undefined ? undefined : readPath(path)) ?? waiting;
  void onOpenDeepLinkingUrl();
}

export const linking: LinkingOptions<ParamListBase> = {
  prefixes,
  config,
  async getInitialURL() {
    receive(pathOf((await Linking.getInitialURL()) ?? ''));
    return null;
  },
  subscribe() {
    const subscription = Linking.addEventListener('url', ({ url }) => receive(pathOf(url)));
    return () => subscription.remove();
  },
  // In browsers this also reads the address bar.
  getStateFromPath(path) {
    if (Platform.OS === 'web') receive(path);
    return undefined;
  },
  // The address bar shows only the addresses of the table above. Parameters stay out of it, because they may contain
  // what nobody else should read.
  getPathFromState(state) {
    const path = getPathFromState(state, config).split('?')[0] ?? '/';
    const link = readPath(path);
    return link && !checks[link.route] ? path : '/';
  },
};
