import { useRef, useState } from 'react';
import type { View } from 'react-native';

import { openCalendar, saveInCalendar, type CalendarEntry } from '@/core/platform/calendar';
import { saveViewPicture, shareViewPicture } from '@/core/platform/viewPicture';
import { SendError } from '@/core/reporting';
import { t, type TextKey } from '@/core/translations';
import { useToast } from '@/design-system';

import { momentAt } from './hours';

export interface Keeping {
  /** What the calendar shows. */
  entry: Omit<CalendarEntry, 'date'>;
  /** The state of the clinic whose hour it is; without it the appointment is at one moment for everybody. */
  stateCode?: string;
  /** Tells the picture's file from those of other appointments. */
  number?: string;
  /** What the member reads when the app may not use the calendar. */
  refusal?: string;
  /** Told of each press. */
  onKeep?: (as: 'calendar' | 'picture') => void;
}

interface Drawing {
  isSaving: boolean;
  use: (view: View) => Promise<void>;
}

/** The logo needs a moment until it is drawn. */
const DRAWN = 150;

/** Puts an appointment into the phone's calendar, saves it as a picture, and shares that. */
export function useKeeping(date?: Date, keeping?: Keeping) {
  const { createToast } = useToast();
  const view = useRef<View>(null);
  const isAtWork = useRef(false);
  const [work, setWork] = useState<Drawing>();
  const tell = (key: TextKey) => void createToast({ title: t(key), duration: 2000 });
  const name = [t('COMMON.SCHEDULING_LOWERCASE'), keeping?.number].filter(Boolean).join('-');

  const keepInCalendar = async () => {
    if (!date || !keeping || isAtWork.current) return;
    isAtWork.current = true;
    keeping.onKeep?.('calendar');
    try {
      const start = keeping.stateCode === undefined ? date : momentAt(keeping.stateCode, date);
      if (await saveInCalendar({ ...keeping.entry, date: start }))
        // Not every phone's calendar can be opened: who saw nothing happen would save it once more.
        await openCalendar(start).catch((error: unknown) => {
          SendError(error);
          tell('MY_SCHEDULE.SAVED_IN_CALENDAR');
        });
      else if (keeping.refusal) createToast({ title: keeping.refusal, duration: 2000 });
    } catch (error) {
      SendError(error);
      tell('COMMON.UNABLE_SAVE_IMAGE_CALENDAR');
    } finally {
      isAtWork.current = false;
    }
  };

  const draw = (drawing: Drawing) => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setWork(drawing);
  };
  const savePicture = () => {
    keeping?.onKeep?.('picture');
    draw({
      isSaving: true,
      use: async (drawn) => {
        const outcome = await saveViewPicture(drawn, name, t('COMMON.SAVE_IMAGE'));
        if (outcome === 'saved') tell('COMMON.SAVED_IMAGE');
        else if (outcome !== 'cancelled') tell('COMMON.NOT_PERMISSION_DOWNLOAD');
      },
    });
  };
  const sharePicture = () =>
    draw({ isSaving: false, use: async (drawn) => void (await shareViewPicture(drawn, name, t('COMMON.SHARE'))) });

  const started = useRef<Drawing>(undefined);
  const onLayout = () => {
    if (!work || started.current === work) return;
    started.current = work;
    setTimeout(() => {
      const end = () => {
        isAtWork.current = false;
        setWork(undefined);
      };
      if (!view.current) return end();
      work
        .use(view.current)
        .catch((error: unknown) => {
          SendError(error);
          tell(work.isSaving ? 'COMMON.UNABLE_SAVE_IMAGE' : 'COMMON.ERROR_SHARING');
        })
        .finally(end);
    }, DRAWN);
  };

  return {
    saveInCalendar: keepInCalendar,
    savePicture,
    sharePicture,
    isSaving: work?.isSaving ?? false,
    /** For the view that is drawn to become the picture. */
    drawing: work && { ref: view, onLayout },
  };
}
