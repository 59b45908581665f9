import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';

interface Condition {
  /**
   * The access that members need for it. The bills need none: they are asked for with the operator's own credentials.
   */
  access?: 'flTavernioSaude' | 'flQuillarn';
  toggle: FeatureNameEnum;
  /** Whether it disappears while its toggle is loaded again. */
  isHiddenMeanwhile?: boolean;
}

/** What members of the regional operators see, and when. */
export const regional = {
  bills: { toggle: FeatureNameEnum.INVOICES_TAVERNIO },
  billDocuments: {
    access: 'flTavernioSaude',
    toggle: FeatureNameEnum.ADD__APP_FEATURE_DOWNLOAD_BILLS_TAVERNIO,
    isHiddenMeanwhile: true,
  },
  extract: { access: 'flTavernioSaude', toggle: FeatureNameEnum.COPART_TAVERNIO },
  extractDocuments: {
    access: 'flTavernioSaude',
    toggle: FeatureNameEnum.ADD__APP_FEATURE_DOWNLOAD_COPART_TAVERNIO,
    isHiddenMeanwhile: true,
  },
  statementNotice: { access: 'flTavernioSaude', toggle: FeatureNameEnum.TAVERNIO_SAUDE, isHiddenMeanwhile: true },
  quillarnNotice: { access: 'flQuillarn', toggle: FeatureNameEnum.ADD__APP_FEATURE_ALERTA_QUILLARN },
} satisfies Record<string, Condition>;

export type RegionalPiece = keyof typeof regional;

/** Whether the member sees this piece; never before its switch has answered. */
export function useRegional(piece: RegionalPiece) {
  const { access, toggle, isHiddenMeanwhile }: Condition = regional[piece];
  const accesses = useAuth().infosBeneficiary?.accesses;
  const isMember = appBrand === BrandsTypeEnum.RIRUDIVIR && (!access || accesses?.[access] === true);
  const { data, isFetching, isPlaceholderData } = useFeatureFlagQuery(toggle, isMember);
  return {
    isMember,
    isOn: isMember && data === true && !(isHiddenMeanwhile && isFetching),
    isUnknown: isMember && isPlaceholderData,
  };
}
