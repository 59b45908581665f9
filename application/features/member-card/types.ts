import type { Beneficiary, UserCard } from '@/core/database';

/** One member card, as the back end sends it and the device keeps it. */
export type UserCardRecord = Partial<UserCard>;

/** A stored card with what the device knows of its beneficiary. */
export type OfflineCard = Beneficiary & UserCardRecord;
