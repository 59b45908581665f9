import { useIsMutating, useMutation } from '@tanstack/react-query';

import { badStatusOf, isRefusal } from '@/core/http';
import { readAnew } from '@/core/query';
import { SendError } from '@/core/reporting';
import { ChangeDataService, contactsChanged, contactsQuery, type SaveAddressRequest } from '@/core/services';
import { person, session } from '@/core/session';
import { t } from '@/core/translations';
import { normalizeString } from '@/core/utils';
import type { AddressValues } from '@/features/addresses';

import { getAddressByGroups } from './streets';

/** An address as the back end keeps it. */
export function bodyOf(cdUsuario: string, address: AddressValues): SaveAddressRequest {
  const { addressType, addressName } = getAddressByGroups(address.street);
  return {
    cdUsuario,
    nuCep: address.cep,
    nmTipoLogradouro: addressType,
    nmRua: addressName.toUpperCase(),
    nuEndereco: address.number,
    dsComplemento: address.complement.toUpperCase(),
    nmBairro: address.neighborhood.toUpperCase(),
    nmCidade: address.city.toUpperCase(),
    nmUf: address.uf,
    flTipoEndereco: '1',
  };
}

const parts = ['nuCep', 'nmRua', 'nuEndereco', 'dsComplemento', 'nmBairro', 'nmCidade', 'nmUf'] as const;
const plain = (value: unknown = '') => normalizeString(String(value)).replace(/\W/g, '');

/** Whether the back end holds the address: then only the answer got lost. */
async function isOnFile(body: SaveAddressRequest): Promise<boolean> {
  const isSamePerson = person.hold();
  const contacts = await readAnew(contactsQuery(body.cdUsuario));
  const onFile = contacts.body?.contato?.endereco;
  return isSamePerson() && parts.every((name) => plain(onFile?.[name]) === plain(body[name]));
}

async function saveAddress(address: AddressValues) {
  const memberCode = session().selectedBeneficiary?.cdUsuarioC ?? '';
  const body = bodyOf(memberCode, address);
  const answer = await new ChangeDataService().saveAddress(body);
  const isSaved = answer.statusCode === 200 || (!isRefusal(answer) && (await isOnFile(body).catch(SendError)));
  if (isSaved) {
    // As it was typed; the back end has names for the types of streets.
    const typed = { ...body, nmTipoLogradouro: '', nmRua: address.street.trim().toUpperCase() };
    return void contactsChanged(memberCode, { endereco: typed });
  }
  // The address may still arrive, so it is loaded again wherever it shows.
  if (badStatusOf(answer) === 'noAnswer') void contactsChanged(memberCode);
  throw new Error('The address was not saved.');
}

const mutationKey = ['address'];

/** Saves the member's own address; all that shows it follows. */
export function useSaveAddress(onSaved: () => void) {
  const { mutate, error } = useMutation({ mutationFn: saveAddress, mutationKey });
  return {
    handleFormSubmit: (address: AddressValues) => mutate(address, { onSuccess: onSaved }),
    // Also one that was left on its way: it would replace what is saved meanwhile.
    loading: useIsMutating({ mutationKey }) > 0,
    submitError: error ? t('COMMON.TRY_AGAIN_LATER') : undefined,
  };
}
