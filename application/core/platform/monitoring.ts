import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

import { settings } from '@/core/settings';

const isOn = Boolean(settings.DD_CLIENT_TOKEN && settings.DD_APPLICATION_ID);
let started: Promise<void> | undefined;

/** Starts the real-user monitoring of builds that have its settings. */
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
        // Labels read out to blind members and the queries of requests name people: neither leaves the phone.
        useAccessibilityLabel: false,
        resourceEventMapper: (event) => (hasPlainAddress(event.resourceContext) ? event : null),
      },
    }),
  );
}

/** Only an answer tells the address: a request without one may have had a query too. */
const hasPlainAddress = (request?: XMLHttpRequest) => /^[^?]+$/.test(request?.responseURL ?? '');

/** Makes every screen a view of the monitoring, known by its route name alone. */
export async function trackViews(navigation: NavigationContainerRef<ParamListBase>): Promise<void> {
  if (!isOn) return;
  await startMonitoring();
  const { DdRumReactNavigationTracking } = await import('@datadog/mobile-react-navigation');
  DdRumReactNavigationTracking.startTrackingViews(navigation as never);
}
