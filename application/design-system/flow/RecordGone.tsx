import { t } from '@/core/translations';
import { goBack } from '@/navigation/moves';

import { ButtonBox, Feedback, type FeedbackProps } from '../feedback';
import { Button, CustomHeader, Layout } from '../foundation';

interface RecordGoneProps extends Pick<FeedbackProps, 'icon' | 'title' | 'subtitle'> {
  /** The title of the screen. */
  name: string;
}

/** Shown in place of the details of a record that no longer exists. */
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
