import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useController, type FieldValues } from 'react-hook-form';

import { translate } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';

import { Alert } from '../display/Alert';
import { FieldTitle } from '../fields/FieldTitle';
import type { FormBinding } from '../fields/props';
import { CustomHeader } from '../foundation/CustomHeader';
import type { IconName } from '../foundation/Icon';
import { HeaderContainer } from '../foundation/LayoutStyles';
import type { ChoiceListProps, ListOption } from './ChoiceList';
import { FullScreen } from './FullScreen';
import { ListWithSearch, type ListWithSearchProps } from './ListWithSearch';
import { ListWithSearchWithPagination, type ListWithSearchWithPaginationProps } from './ListWithSearchWithPagination';
import { SelectBox, type SelectBoxProps } from './SelectBox';

export type SelectButtonProps<Values extends FieldValues, Option extends ListOption, Sent = Values> = FormBinding<
  Values,
  Sent
> &
  Pick<
    ChoiceListProps<Option>,
    | 'loading'
    | 'searchPlaceholder'
    | 'onSearch'
    | 'onRetry'
    | 'keyExtractor'
    | 'keepTextFormat'
    | 'verticalPaddingListItem'
  > &
  Pick<ListWithSearchProps<Option>, 'noSearch' | 'internalSearch' | 'searchBarContainerStyle' | 'rightText'> &
  Pick<ListWithSearchWithPaginationProps<Option>, 'onPageForward' | 'emptyStateDescription' | 'requestError'> &
  Omit<SelectBoxProps, 'placeholder' | 'text' | 'name' | 'onPress'> & {
    listData?: readonly Option[] | null;
    /** in the field while nothing is chosen, then its small label; also the list's title without a `modalTitle` */
    placeholder?: string;
    /** above the field */
    title?: string;
    labelSpacingTop?: number;
    /** a notice above the field */
    alertText?: string;
    /** shows the chosen text as it is */
    normalText?: boolean;
    modalTitle?: string;
    /** called when the field is pressed, before the list opens */
    onOpen?: () => void;
    /** called once the form holds a choice */
    onChangeProp?: () => void;
    /** called when the list closes, by its button or by a choice */
    onCloseCallback?: () => void;
    isSearchAlphabetic?: boolean;
    iconDefaultListItem?: IconName;
    /** what a search without result shows */
    renderEmptyStateComponent?: (list: { handleCloseList: () => void }) => ReactElement | null;
  };

/** A form field that opens a full-screen list. The form holds the chosen entry as a whole. */
export function SelectButton<Values extends FieldValues, Option extends ListOption = ListOption, Sent = Values>({
  control,
  name,
  rules,
  listData,
  placeholder = '',
  title,
  labelSpacingTop = 0,
  alertText,
  disabled = false,
  error,
  normalText = false,
  modalTitle,
  loading,
  searchPlaceholder,
  onSearch,
  onOpen,
  onRetry = onOpen,
  onPageForward,
  onChangeProp,
  onCloseCallback,
  keyExtractor,
  keepTextFormat,
  isSearchAlphabetic,
  iconDefaultListItem,
  verticalPaddingListItem,
  noSearch,
  internalSearch,
  searchBarContainerStyle,
  rightText,
  renderEmptyStateComponent,
  emptyStateDescription,
  requestError,
  ...field
}: SelectButtonProps<Values, Option, Sent>) {
  const { field: form, fieldState } = useController({ control, name, rules });
  const [open, setOpen] = useState(false);
  const [turn, setTurn] = useState(0);

  const chosen: Partial<ListOption> | null | undefined = form.value;
  const chosenText = chosen?.text && (normalText ? translate(chosen.text) : ConvertTitleCase(translate(chosen.text)));

  const close = () => {
    onCloseCallback?.();
    setOpen(false);
  };
  const list = {
    data: listData,
    loading,
    searchPlaceholder,
    onSearch,
    onRetry,
    keyExtractor,
    keepTextFormat,
    verticalPaddingListItem,
    isAlphabetic: isSearchAlphabetic,
    iconDefault: iconDefaultListItem,
    onSelect: (option: Option) => {
      form.onChange(option);
      onChangeProp?.();
      close();
    },
  };

  return (
    <View>
      {title ? (
        <FieldTitle aria-hidden style={{ marginTop: labelSpacingTop, marginBottom: 8 }}>
          {title}
        </FieldTitle>
      ) : null}
      {alertText ? (
        <View style={styles.alert}>
          <Alert type="info" text={alertText} removeMarginTop />
        </View>
      ) : null}
      <SelectBox
        placeholder={placeholder}
        text={chosenText}
        name={title || placeholder}
        disabled={disabled}
        error={error ?? fieldState.error}
        onPress={() => {
          onOpen?.();
          // Opened while it still slides out, it would keep its former search.
          setTurn(turn + 1);
          setOpen(true);
        }}
        {...field}
      />
      <FullScreen visible={open} onRequestClose={close} label={modalTitle || placeholder}>
        <HeaderContainer>
          <CustomHeader title={modalTitle || placeholder} rightButtonAction={close} />
        </HeaderContainer>
        {onPageForward ? (
          <ListWithSearchWithPagination
            key={turn}
            {...list}
            onPageForward={onPageForward}
            emptyStateDescription={emptyStateDescription}
            requestError={requestError}
          />
        ) : (
          <ListWithSearch
            key={turn}
            {...list}
            error={error}
            noSearch={noSearch}
            internalSearch={internalSearch}
            searchBarContainerStyle={searchBarContainerStyle}
            rightText={rightText}
            EmptyStateComponent={renderEmptyStateComponent?.({ handleCloseList: () => setOpen(false) })}
          />
        )}
      </FullScreen>
    </View>
  );
}

const styles = StyleSheet.create({
  alert: { marginBottom: 8 },
});
