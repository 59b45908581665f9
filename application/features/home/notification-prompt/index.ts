/*
 * Decides once, on loading, whether the notification dialog exists for this brand and Android
 * version.
 */
import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { androidLevel } from '@/core/platform/androidLevel';
import { later } from '@/design-system';

const brands: BrandsTypeEnum[] = [BrandsTypeEnum.CORVANE, BrandsTypeEnum.RLK];

/** Later versions of Android ask for the notifications themselves. */
const enableNotification = brands.includes(appBrand) && androidLevel !== undefined && androidLevel < 33;

/**
 * Undefined elsewhere, so users have to test it before drawing. Level 32 still gets the dialog,
 * level 33 doesn't.
 */
export const NotificationPrompt = enableNotification
  ? later(() => import('./NotificationPrompt'), 'NotificationPrompt')
  : undefined;
