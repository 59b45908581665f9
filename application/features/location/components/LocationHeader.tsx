import type { ReactNode } from 'react';

import { HeaderContainer, Title } from '@/design-system';

interface Props {
  title?: string;
  /** Stands in the place of the title. */
  subtitleComponent?: ReactNode;
}

/** The band under the header that says what the member chooses. */
export function LocationHeader({ title, subtitleComponent }: Props) {
  return (
    <HeaderContainer style={{ padding: 16, paddingTop: 4 }}>
      {subtitleComponent ?? (
        <Title size={20} lineHeight={32} weight={600} color="WHITE">
          {title}
        </Title>
      )}
    </HeaderContainer>
  );
}
