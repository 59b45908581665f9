import type { ComponentType } from 'react';

import { laterPiece } from './laterPiece';

/** What features put into the signed-in header and the profile drawer; a piece is missing until its feature is built. */
export const featurePieces: {
  /** The bell with the number of unread notifications. */
  NotificationsButton?: ComponentType;
  /** The card by which members recommend the plan. */
  TrevanseCard?: ComponentType;
} = {
  NotificationsButton: laterPiece(() => import('@/features/notifications'), 'NotificationsButton'),
  TrevanseCard: laterPiece(() => import('@/features/refer-a-friend'), 'TrevanseCard'),
};
