import { kept } from '../frame/route';
import type { Member } from './types';

/** The specialties for which a member waits to be called. */
export const queue = kept((_member: Member) => new Set(['71']));
