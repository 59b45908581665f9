import type { Control } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Alert, Button, ControlledRadioButton, CrvDivider, InSight, Text, useFaultInSight } from '@/design-system';

import { RequestDetails } from './RequestDetails';
import type { FoundRequest } from './useReimbursementSearch';

export const emptySearch = { reimbursementNumber: '', request: '', observations: '' };

interface Props {
  control: Control<typeof emptySearch>;
  /** The search gives every request of a protocol, with its details. */
  isList: boolean;
  requests: readonly FoundRequest[];
  total: number;
  chosen?: FoundRequest;
  /** The member wants to go on, and nothing is chosen. */
  isMissing: boolean;
  hasFailed: boolean;
  isLoadingMore: boolean;
  onMore: () => void;
}

/** What the search has brought; of several requests the member chooses one. */
export function SearchAnswer({ control, isList, requests, total, chosen, isMissing, ...more }: Props) {
  const { hasFailed, isLoadingMore, onMore } = more;
  const hasChoice = requests.length > 1;
  const missing = useFaultInSight(isMissing);
  const whatIsMissing = hasChoice
    ? 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SELECT_OPTION'
    : isList
      ? 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SELECT_PROCEDURE_ERROR'
      : 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_BEFORE_SEND';
  return (
    <InSight isThere={requests.length > 0} style={styles.field}>
      {!isList && requests.length > 0 && (
        <Alert
          type="success"
          role="alert"
          removeMarginTop
          customIcon="check-circle-outline-filled"
          text={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REIMBURSEMENT_FOUNDED')}
        />
      )}
      {isMissing && (
        <View ref={missing} accessible>
          <Alert type="errored" role="alert" removeMarginTop customIcon="info-default" text={t(whatIsMissing)} />
        </View>
      )}
      {hasChoice && (
        <ControlledRadioButton
          control={control}
          name="request"
          aria-label={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SELECT_PROCEDURE')}
        >
          <ControlledRadioButton.Label label={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SELECT_PROCEDURE')} />
          {requests.map((one, index) => (
            <View key={one.request} style={styles.option}>
              {index > 0 && <CrvDivider />}
              <ControlledRadioButton.RadioButtonComponent
                value={one.request}
                alignItems="flex-start"
                hasError={isMissing}
                component={
                  <View style={styles.choice}>
                    <Text size={16} weight={600} color="GRAY_DARK">
                      {`${t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REIMBURSEMENT_ITEM')} #${one.request}`}
                    </Text>
                    <RequestDetails details={one.details} isOpen={one === chosen} />
                  </View>
                }
              />
            </View>
          ))}
          {requests.length < total && (
            <Button loading={isLoadingMore} onPress={onMore}>
              {t('COMMON.SEE_MORE')}
            </Button>
          )}
        </ControlledRadioButton>
      )}
      {isList && !hasChoice && chosen && (
        <>
          <Text size={16} weight={600}>
            {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.PROCEDURE_FOUND_UNIT')}
          </Text>
          <Text color="GRAY_DARK">{chosen.request}</Text>
          <RequestDetails details={chosen.details} />
        </>
      )}
      {hasFailed && (
        <InSight>
          <Alert
            type="warning"
            role="alert"
            removeMarginTop
            text={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REIMBURSEMENT_NOT_REGISTERED')}
          />
        </InSight>
      )}
    </InSight>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  option: { gap: 8, paddingBottom: 8 },
  choice: { flex: 1, gap: 4 },
});
