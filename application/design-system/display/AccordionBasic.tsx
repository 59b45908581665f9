import { useState, type ReactNode } from 'react';

import CrvDivider from '../foundation/CrvDivider';
import { Accordion, type AccordionHeaderProps } from './Accordion';

export interface AccordionBasicProps extends Omit<AccordionHeaderProps, 'visible' | 'toggleVisible'> {
  /** Holds the section open. */
  isOpen?: boolean;
  initialOpen?: boolean;
  /** Takes the place of opening and closing. */
  onPress?: () => void;
  hasDivider?: boolean;
  children?: ReactNode;
}

export function AccordionBasic({
  isOpen = false,
  initialOpen = false,
  onPress,
  hasDivider = false,
  children,
  ...header
}: AccordionBasicProps) {
  const [opened, setOpened] = useState(initialOpen);
  const visible = isOpen || opened;
  return (
    <Accordion>
      <Accordion.Header visible={visible} toggleVisible={onPress ?? (() => setOpened(!opened))} {...header} />
      {hasDivider && <CrvDivider spacingBottom={visible ? 16 : 0} />}
      <Accordion.Content visible={visible}>{children}</Accordion.Content>
    </Accordion>
  );
}
