import type { SessionOperations } from './types';

export const operations = {} as SessionOperations;
