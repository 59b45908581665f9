import { settings } from '@/core/settings';
import { t } from '@/core/translations';
import { CustomHeader, Layout, WebPage } from '@/design-system';
import { goBack } from '@/navigation/moves';

/** Shows what an authorization's password looks like. */
export function PDFView() {
  const title = t('AUTHORIZATION_AND_SOLICITATIONS.PDFVIEW.TITLE');
  return (
    <Layout
      disableScrollView
      backgroundColor="GRAY_20"
      header={<CustomHeader title={title} leftButtonAction={goBack} />}
    >
      <WebPage url={settings.URL_AUTHORIZATION_PASSWORD_EXAMPLE} title={title} />
    </Layout>
  );
}
