import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCanceledContract, useIsWithoutRights } from '@/core/session';
import { t } from '@/core/translations';
import { Accordion, CustomCard } from '@/design-system';

import { contactsFor } from '../../rules/contacts';
import { ContactBox } from './ContactBox';

/** Numbers and addresses by what they are for, one group open at a time. */
export function DropOptions() {
  const { isCancelled } = useCanceledContract();
  const { isWithoutRight = false } = useIsWithoutRights();
  const [openGroup, setOpenGroup] = useState('');
  return contactsFor({ isCancelled, isWithoutRight }).map(({ title, contacts }) => {
    const isOpen = title === openGroup;
    return (
      <CustomCard key={title} borderColor="GRAY_DIVIDER" style={styles.card}>
        <Accordion.Header
          title={t(title)}
          titleColor="GRAY_DARK"
          visible={isOpen}
          toggleVisible={() => setOpenGroup(isOpen ? '' : title)}
        />
        {isOpen && (
          <View style={styles.contacts}>
            {contacts.map((contact, index) => (
              <ContactBox key={index} contact={contact} />
            ))}
          </View>
        )}
      </CustomCard>
    );
  });
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  contacts: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
});
