import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { AccessManualBanner } from '@/features/access-manual';

/** The way to the manual, for the brand that has one. */
export const ManualBanner = () => (appBrand === BrandsTypeEnum.RIRUDIVIR ? <AccessManualBanner /> : null);
