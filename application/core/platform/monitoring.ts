import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

import { settings } from '@/core/settings';

const isOn = Boolean(settings.DD_CLIENT_TOKEN && settings.DD_APPLICATION_ID);
let started: Promise<void> | undefined;

/** Starts to monitor how the app is used, in builds that have the settings for that. */
export function startMonitoring(): Promise<void> {
  started ??= isOn ? start() : Promise.resolve();
  return started;
}

async function start(): Promise<void> {
  const { CoreConfiguration, DdSdkReactNative, PropagatorType, TrackingConsent } =
    await import('@datadog/mobile-react-native');
  const host = /^https?:\/\/([^/:]+)/.exec(settings.API_URL_V2)?.[1];
  await DdSdkReactNative.initialize(
    new CoreConfiguration(settings.DD_CLIENT_TOKEN, settings.DD_ENVIRONMENT, TrackingConsent.GRANTED, {
      site: 'US1',
      rumConfiguration: {
        applicationId: settings.DD_APPLICATION_ID,
        trackInteractions: true,
        trackResources: true,
        trackErrors: true,
        longTaskThresholdMs: 100,
        nativeCrashReportEnabled: true,
        sessionSampleRate: 100,
        firstPartyHosts: host ? [{ match: host, propagatorTypes: [PropagatorType.DATADOG] }] : [],
        // The labels for screen readers and the queries of requests contain people's names. Neither may leave the
        // phone.
        useAccessibilityLabel: false,
        resourceEventMapper: (event) => (hasPlainAddress(event.resourceContext) ? event : null),
      },
    }),
  );
}

/** Only an answer tells to which address a request went. Without one, the address may have had a query. */
const hasPlainAddress = (request?: XMLHttpRequest) => /^[^?]+$/.test(request?.responseURL ?? '');

/** Reports each screen that the member opens, by the name of its route alone. */
export async function trackViews(navigation: NavigationContainerRef<ParamListBase>): Promise<void> {
  if (!isOn) return;
  await startMonitoring();
  const { DdRumReactNavigationTracking } = await import('@datadog/mobile-react-navigation');
  DdRumReactNavigationTracking.startTrackingViews(navigation as never);
}
