import { queryOptions, useMutation, useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { flag, object, withDefault } from '@/core/fields';
import { isRefusal, readAnswer } from '@/core/http';
import { tellChange, withinTenSeconds } from '@/core/query';
import { person, session, useAuth } from '@/core/session';
import { TypePlanContract } from '@/core/vocabulary';

import { AccessPermissionB2bService } from './AccessPermissionB2bService';

const status = object({ habilitado: withDefault(flag, false) });

async function readStatus(userCode: string) {
  const answer = await new AccessPermissionB2bService().getStatusFlag({ userCode });
  return readAnswer(answer, status, "company's access", []).habilitado;
}

const statusQuery = (userCode = '') =>
  queryOptions({ queryKey: ['access-permission-status', userCode], queryFn: () => readStatus(userCode) });

/** Whether the company may see the selected beneficiary's data; nothing until that is known, and where no company pays. */
export function useAccessPermission() {
  const { selectedBeneficiary: beneficiary } = useAuth();
  const isWithCompany =
    Boolean(beneficiary?.cdUsuarioC) &&
    beneficiary?.tipoContratacao?.includes(TypePlanContract.BUSINESS) === true &&
    appBrand === BrandsTypeEnum.RIRUDIVIR;
  return useQuery({ ...statusQuery(beneficiary?.cdUsuarioC), enabled: isWithCompany }).data;
}

async function enable(wanted: boolean) {
  const isSamePerson = person.hold();
  const userCode = session().selectedBeneficiary?.cdUsuarioC ?? '';
  const answer = await new AccessPermissionB2bService().enable({ userCode, enable: wanted });
  let isDone = [200, 201, 204].includes(answer.statusCode);
  // Without a clear answer the back end tells what holds now.
  if (!isDone && !isRefusal(answer)) isDone = (await withinTenSeconds(readStatus(userCode))) === wanted;
  if (!isDone) throw new Error(`The company's access was not changed: ${answer.statusCode}`);
  if (!isSamePerson()) return;
  const { queryKey } = statusQuery(userCode);
  void tellChange(queryKey, () => wanted);
  // The answer to a later choice may have come before this one.
  void tellChange(queryKey);
}

/** Gives the company access to the member's data, or takes it back. */
export function useChangeAccessPermission() {
  const { mutate, isPending } = useMutation({ mutationFn: enable });
  // Still true while the member tries once more: the dialog that says so stays.
  const [hasFailed, setHasFailed] = useState(false);
  return {
    change: (wanted: boolean, onDone: () => void) =>
      mutate(wanted, { onSuccess: onDone, onError: () => setHasFailed(true) }),
    isChanging: isPending,
    hasFailed,
    forgetFailure: () => setHasFailed(false),
  };
}
