import Constants from 'expo-constants';

import { createRatedTypes, getRealm, RatedTypes, type RateApp } from '@/core/database';
import { SendError } from '@/core/reporting';

const runningVersion = () => Constants.expoConfig?.version ?? '';
const isCurrent = (version: string) => version !== '' && version === runningVersion();

/** Keeps which kinds of service were rated in which version of the app. */
export class RateAppService {
  async registerRateByVersion(fields: Partial<RateApp>): Promise<void> {
    await (await getRealm()).write((writer) => writer.create('RateApp', fields));
  }

  async updateRateByVersion({ currentAppVersion, lastAppointment, ...rated }: Partial<RateApp>): Promise<void> {
    await (
      await getRealm()
    ).write((writer) =>
      writer.update('RateApp', writer.first('RateApp')!, {
        ...rated,
        ...(currentAppVersion && { currentAppVersion }),
        ...(lastAppointment !== undefined && { lastAppointment }),
      }),
    );
  }

  async checkRatedVersion(): Promise<RateApp | undefined> {
    return (await getRealm()).first('RateApp');
  }
}

const service = new RateAppService();

/**
 * If the database fails, the error is reported and this value is used in place of the answer, so that the member can go
 * on.
 */
const orElse =
  <Fallback>(fallback: Fallback) =>
  (error: unknown) => {
    SendError(error);
    return fallback;
  };

const operations = {
  runningVersion,

  /** A kind with the running version was rated; with an empty version the member declined, and may be asked again. */
  registerRateApp: async (entry: Partial<RateApp>): Promise<boolean | undefined> => {
    const fields = { ...entry, currentAppVersion: runningVersion() };
    const store = async () => {
      if (!(await service.checkRatedVersion())) return service.registerRateByVersion(fields).then(() => true);
      return service.updateRateByVersion(fields).then(() => true, orElse(false));
    };
    return store().catch(orElse(undefined));
  },

  /** Whether to ask for a rating: not twice for the same kind in one version of the app. */
  enableAppRating: async (kind?: string): Promise<boolean> => {
    const allows = async () => {
      const stored = await service.checkRatedVersion();
      if (!stored) return true;
      const [field] = Object.keys(createRatedTypes(kind || stored.lastAppointment) ?? {}) as (keyof RateApp)[];
      const rated = field && stored[field];
      return !(typeof rated === 'object' && isCurrent(rated.versionRated));
    };
    return allows().catch(orElse(false));
  },

  getLastAppointment: async (): Promise<string> => {
    const last = async () => {
      const stored = await service.checkRatedVersion();
      return stored && isCurrent(stored.currentAppVersion) ? stored.lastAppointment : RatedTypes.app;
    };
    return last().catch(orElse(RatedTypes.app));
  },
};

export const useRateApp = () => operations;
