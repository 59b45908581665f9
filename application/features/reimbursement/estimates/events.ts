import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { RegisterEvent } from '@/core/reporting';

import type { FlowLook } from '../kit/StepFrame';

export const PreviewReimbursementTaggingEnum = {
  CURRENT_STEP: 'etapa_previa_reembolso',
  CLICK_CONTINUE_BUTTON_USER_DATA: 'click_continuar_previa_reembolso',
  CLICK_BUTTON_PROCEED_TO_ATTACHMENTS: 'click_prosseguir_anexos_previa',
  CLICK_ADD_FILES_ATTACHMENT: 'click_adicionar_arquivos_reembolso',
  SHOW_FILES_LIST_ATTACHMENT: 'adicionou_arquivo_previa',
  CLICK_BUTTON_PROCEED_TO_REVIEW: 'click_prosseguir_revisao_previa',
  CLICK_CHANGE_PATIENT_DATA: 'click_alterar_dados_previa',
  CLICK_CHANGE_ATTACHMENTS: 'click_alterar_anexos_previa',
  CLICK_BUTTON_FINISH_REQUEST: 'click_finalizar_sol_previa',
  CLICK_CLOSE_REQUEST_PREVIEW: 'click_fechar_solicitar_previa',
  CLICK_BACK_DISCARD_REQUEST_PREVIEW: 'click_voltar_descarte_solicitar_previa',
  CLICK_CLOSE_POP_UP_REQUEST_PREVIEW: 'click_fechar_pop_up_solicitar_previa',
  CLICK_CONFIRM_DISCARD_SUN_PREVIA: 'click_confirmar_descarte_sol_previa',
} as const;

export const tell = (event: keyof typeof PreviewReimbursementTaggingEnum) =>
  RegisterEvent(PreviewReimbursementTaggingEnum[event]);

/** As the reports count the steps. */
export const PreviewRequestStepsValuesEnum = {
  BENEFICIARY_DATA: 1,
  SERVICE_TYPE: 2,
  ATTACHMENTS: 3,
  REVIEW: 4,
} as const;

/** Reports a step each time the member comes to it. */
export function useStepEvent(step: number) {
  useFocusEffect(useCallback(() => void RegisterEvent(PreviewReimbursementTaggingEnum.CURRENT_STEP, { step }), [step]));
}

/** What the steps of an estimate show in their frame. */
export const estimateLook: FlowLook = {
  title: 'REIMBURSEMENT.REQUEST_PREVIEW',
  callbacks: {
    openCallback: () => void tell('CLICK_CLOSE_REQUEST_PREVIEW'),
    closeCallback: () => void tell('CLICK_BACK_DISCARD_REQUEST_PREVIEW'),
    dismissCallback: () => void tell('CLICK_CLOSE_POP_UP_REQUEST_PREVIEW'),
    confirmCallBack: () => void tell('CLICK_CONFIRM_DISCARD_SUN_PREVIA'),
  },
};
