import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { AccessManualBanner } from '@/features/access-manual';

/** The way to the manual, for the brand that has one. */
export const ManualBanner = ({ logged }: { logged?: boolean }) =>
  appBrand === BrandsTypeEnum.RIRUDIVIR ? <AccessManualBanner logged={logged} /> : null;
