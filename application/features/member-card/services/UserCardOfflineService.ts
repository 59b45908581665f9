import { getRealm, type UserCardOffline } from '@/core/database';
import { convertRealmToObject } from '@/core/storage';

/** The cards that the device keeps for the days without network. */
export class UserCardOfflineService {
  async getUserCards(): Promise<UserCardOffline[] | undefined> {
    try {
      return convertRealmToObject((await getRealm()).objects('userCardOffline'));
    } catch {
      return undefined;
    }
  }
}
