import { useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { View } from 'react-native';

import { t } from '@/core/translations';
import { Mask } from '@/core/utils';
import { Alert, Fault, LeadText, IconButton, Input, Spinner, useTheme, WalkthroughTooltip } from '@/design-system';

import type { AddressValues } from './addressFormSchema';
import type { ZipCodeLookup } from './useZipCodeLookup';

/** The postal code, from which the address below is filled. */
export function ZipCodeField({ lookup }: { lookup: ZipCodeLookup }) {
  const { control } = useFormContext<AddressValues>();
  const { field, fieldState } = useController({ control, name: 'cep' });
  const isWrong = fieldState.invalid;
  return (
    <>
      {lookup.isUnknown && (
        <Alert
          type="warning"
          removeMarginTop
          text={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.ADDRESS_NOT_FOUND')}
        />
      )}
      {lookup.isFailed && (
        <Alert
          type="warning"
          removeMarginTop
          text={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.ERROR_CEP_SEARCH')}
        />
      )}
      <View>
        <Input
          ref={field.ref}
          label={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.CEP')}
          value={Mask.cep(field.value)}
          onChangeText={(text) => void lookup.changeZipCode(text)}
          keyboardType="numeric"
          autoComplete="postal-code"
          error={isWrong}
          right={lookup.isSearching ? <Spinner size={24} /> : <Help isWrong={isWrong} />}
        />
        <Fault
          control={control}
          name="cep"
          label={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.CEP')}
          hint={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.TYPE_NUMBERS')}
        />
      </View>
    </>
  );
}

function Help({ isWrong }: { isWrong: boolean }) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <WalkthroughTooltip
      isVisible={isOpen}
      placement="bottom"
      backgroundColor="transparent"
      onClose={() => setIsOpen(false)}
      contentStyle={{ backgroundColor: colors.SNACK_BAR, padding: 16, borderRadius: 8 }}
      content={
        <LeadText color="WHITE" onPress={() => setIsOpen(false)}>
          {t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.HELP')}
        </LeadText>
      }
    >
      <IconButton
        borderless
        icon="help-outline-filled"
        label={t('HELP.HELP_TEXT')}
        color={isWrong ? colors.RED_MID : colors.PRIMARY}
        onPress={() => setIsOpen(true)}
      />
    </WalkthroughTooltip>
  );
}
