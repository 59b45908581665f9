import { t } from '@/core/translations';
import { goBack } from '@/navigation/moves';

import { ButtonBox, Feedback, type FeedbackProps } from '../feedback';
import { Button, CustomHeader, Layout } from '../foundation';

interface RecordGoneProps extends Pick<FeedbackProps, 'icon' | 'title' | 'subtitle'> {
  /** Of the screen. */
  name: string;
}

/** In place of a screen of details whose record its list no longer holds. */
export const RecordGone = ({ name, ...told }: RecordGoneProps) => (
  <Layout backgroundColor="GRAY_20" header={<CustomHeader title={name} leftButtonAction={goBack} />}>
    <Feedback iconType="disable" {...told}>
      <ButtonBox>
        <Button mode="outlined" onPress={goBack}>
          {t('COMMON.CLOSE')}
        </Button>
      </ButtonBox>
    </Feedback>
  </Layout>
);
