import type { ReactElement } from 'react';

import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { ConvertTitleCase } from '@/core/utils';

import type { UserCardRecord } from '../types';
import { FooterDodirOv } from './FooterDodirOv';
import { UserCard } from './UserCard';

interface Props {
  card: UserCardRecord;
  planType?: string;
  fullWidth?: boolean;
  customInfo?: ReactElement;
}

/** The face of one card as this brand draws it. */
export function CardFace({ card, ...props }: Props) {
  const title = ConvertTitleCase(card.tipoUsuarioC);
  return (
    <UserCard
      title={title}
      plan={card.nmPlano}
      ownerName={card.nmSocialUsuarioC || card.nmUsuarioC}
      planCode={card.cdUsuarioC}
      isIntegrationPlan={card.flPlanoIntegrado}
      customFooter={
        appBrand === BrandsTypeEnum.RIRUDIVIR ? (
          <FooterDodirOv title={title} numberModelWallet={card.cdModeloCarteira} />
        ) : undefined
      }
      {...props}
    />
  );
}
