import './texts';

import { useEffect } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { carried, goBack } from '@/navigation/moves';
import { Navigators, StartScreens } from '@/navigation/names';

import { PdfPreview, type PdfPreviewProps } from './index';

const offerTheStart = () => showUnexpectedError({ navigator: Navigators.START_NAVIGATOR, screen: StartScreens.START });

/** A PDF document from anywhere: `goTo(Screens.PREVIEW_PDF_FILE, undefined, undefined, { document })`. */
export function PreviewPdfFile({ route: { params } }: { route: { params?: { carried?: string } } }) {
  const preview = carried<PdfPreviewProps>(params);
  useEffect(() => {
    if (!preview) goBack(); // gone after a reload
  }, [preview]);
  return preview ? <PdfPreview key={params?.carried} onFailed={offerTheStart} {...preview} /> : null;
}
