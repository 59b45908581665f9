import type { ComponentProps } from 'react';

import { MarkedText, t, type Trans } from '@/core/translations';
import { Text, type TextProps } from '@/design-system';

type Props = Pick<ComponentProps<typeof Trans>, 'components'> & Pick<TextProps, 'size' | 'lineHeight' | 'color'>;

const isTitle = (paragraph: string) => /^<1>[^<]*<\/1>$/.test(paragraph);

/** The terms of use, paragraph by paragraph: screen readers go from title to title, and stop where the member wants. */
export const TermsText = ({ components, ...look }: Props) =>
  t('COMPONENTS.TERMS_MODAL.TERMS_BASE')
    .split('\n\n')
    .map((paragraph, index) => (
      <Text key={index} {...(isTitle(paragraph) && { role: 'heading', 'aria-level': 2 })} {...look}>
        <MarkedText text={paragraph} shouldUnescape components={components} />
      </Text>
    ));
