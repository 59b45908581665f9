import { useRef, useState } from 'react';
import type { View } from 'react-native';

import { saveViewPicture, shareViewPicture } from '@/core/platform/viewPicture';
import { RegisterEvent, SendError, ServicesTaggingEnum } from '@/core/reporting';
import { t } from '@/core/translations';
import { useToast } from '@/design-system';

import type { UserCardRecord } from '../../types';

const nameOf = ({ nmUsuarioC = '' }: UserCardRecord) => `${t('USER_CARD.USER_CARD')}-${nmUsuarioC.toLowerCase()}`;

/** Saves and shares the card in view as a picture. */
export function useCardPicture(card?: UserCardRecord) {
  const viewShotRef = useRef<View>(null);
  const [isSaving, setIsSaving] = useState(false);
  const { createToast } = useToast();
  const tell = (title: string) => createToast({ title, duration: 2000 });

  const handleSaveCardPicture = async () => {
    void RegisterEvent(ServicesTaggingEnum.CLICK_SAVE_IMAGE);
    if (!viewShotRef.current || !card) return;
    setIsSaving(true);
    try {
      const outcome = await saveViewPicture(viewShotRef.current, nameOf(card), t('COMMON.SAVE_IMAGE'));
      if (outcome === 'saved') tell(t('COMMON.SAVED_IMAGE'));
      if (outcome === 'blocked') tell(t('COMMON.NOT_PERMISSION_DOWNLOAD'));
    } catch (error) {
      SendError(error);
      tell(t('COMMON.UNABLE_SAVE_IMAGE'));
    } finally {
      setIsSaving(false);
    }
  };

  const handleShareCardPicture = async () => {
    if (!viewShotRef.current || !card) return;
    try {
      const { isShared, activity } = await shareViewPicture(viewShotRef.current, nameOf(card), t('COMMON.SHARE'));
      if (activity?.includes('CopyToPasteboard')) tell(t('USER_CARD.COPIED'));
      else if (isShared) tell(t('COMMON.SHARE_SUCCESS'));
    } catch (error) {
      SendError(error);
      tell(t('USER_CARD.SHARE_FAILED'));
    }
  };

  return { viewShotRef, isSaving, handleSaveCardPicture, handleShareCardPicture };
}
