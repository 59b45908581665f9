import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import { ConvertTitleCase, dayFirst, writeAmount } from '@/core/utils';
import { AccordionBasic, CrvDivider, useTheme } from '@/design-system';

import { tell } from '../../kit/events';
import { SectionInfo, type InfoRow } from '../../kit/SectionInfo';
import { centsOf } from '../receipt/amounts';
import { fiscalNoteEnum, type Receipt } from '../receipt/records';

/** The sections of a receipt's register, and behind them its files. */
type Place = 0 | 1 | 2 | 3;

interface Part {
  title: TextKey;
  event: Parameters<typeof tell>[0];
  lines: InfoRow[];
}

export function mountRequestInfo({ saved, entries, files }: Receipt): Record<Place, Part> {
  const { providerRecord, patient, invoice } = saved ?? entries;
  const { providerName = '', professionalName } = providerRecord ?? {};
  const hasNote = invoice.invoiceType === fiscalNoteEnum.YES;
  const place = `${invoice.invoiceIssueState?.value} - ${ConvertTitleCase(invoice.invoiceIssueCity?.text ?? '')}`;
  return {
    0: {
      title: 'REIMBURSEMENT.CONFERENCE.PROVIDER_DATA',
      event: 'CLICK_CHANGE_PROVIDER_DATA',
      lines: [
        ['medical-services-filled', ConvertTitleCase(professionalName || providerName)],
        ...(providerRecord?.professionalType === 'J'
          ? [['person-filled', ConvertTitleCase(providerName)] as const]
          : []),
      ],
    },
    1: {
      title: 'REIMBURSEMENT.CONFERENCE.PATIENT_DATA',
      event: 'CLICK_CHANGE_PATIENT_DATA',
      lines: [
        ['person-filled', ConvertTitleCase(patient.beneficiary?.text ?? '')],
        ['event-filled', dayFirst(patient.date)],
        ['stethoscope', ConvertTitleCase(patient.specialty?.text ?? '')],
      ],
    },
    2: {
      title: 'REIMBURSEMENT.CONFERENCE.FISCAL_DOCUMENT',
      event: 'CLICK_CHANGE_FISCAL_DOCUMENT_DATA',
      lines: [
        ['insert-drive-file-filled', `N° ${invoice.invoiceNumber}`],
        ['receipt-long-filled', writeAmount(centsOf(invoice.invoiceAmount))],
        ['notes-filled', hasNote ? 'Com NFe' : 'Sem NFe'],
        ...(hasNote ? [['location-on-filled', place] as const] : []),
      ],
    },
    3: {
      title: 'REIMBURSEMENT.CONFERENCE.ATTACHMENTS',
      event: 'CLICK_CHANGE_ATTACHMENTS',
      lines: files.map(({ name }) => ['upload-file-filled', name]),
    },
  };
}

interface Props {
  receipt: Receipt;
  /** The number of the receipt before the title, if there are several. */
  numberTitle?: string;
  /** Opens the place where something can be changed. With it, the files show too. */
  onEdit?: (place: Place) => void;
}

/** A receipt in a few lines. */
export function InternalRequestInfo({ receipt, numberTitle = '', onEdit }: Props) {
  const { colors } = useTheme();
  const parts = mountRequestInfo(receipt);
  const places: Place[] = onEdit ? [0, 1, 2, 3] : [0, 1, 2];
  return (
    <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
      <AccordionBasic title={numberTitle + t('REIMBURSEMENT.FILE_UPLOAD.REGISTERED_REQUEST')}>
        <View style={styles.parts}>
          <CrvDivider />
          {places.map((place) => {
            const { title, event, lines } = parts[place];
            return (
              <View key={place} style={styles.part}>
                {place > 0 && <CrvDivider />}
                <SectionInfo
                  isPlain
                  title={t(title)}
                  data={lines}
                  onEdit={
                    onEdit &&
                    (() => {
                      tell(event);
                      onEdit(place);
                    })
                  }
                />
              </View>
            );
          })}
        </View>
      </AccordionBasic>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8 },
  parts: { gap: 16 },
  part: { gap: 16 },
});
