import type { PlansTypes } from '@/core/vocabulary';

import { catalogue, restrictedCatalogue } from './catalogue';
import type { ServiceId } from './titles';
import type { ServiceItem, Services, Situation } from './types';

/** What a holder without rights may still arrange for the plan. */
export const withoutRightMenuItems: readonly ServiceId[] = [
  'ALTERAR_DATA_DE_VENCIMENTO',
  'DEMONSTRATIVO_DE_QUITACAO_DE_DEBITOS',
  'DECLARACOES_E_DOCUMENTOS_EMISSAO_E_2A_VIA',
  'MUDANCA_DE_PLANO',
  'ADAPTACAO_DE_CONTRATOS',
  'ALTERACAO_CADASTRAL',
  'INCLUSAO_DE_DEPENDENTES',
  'REATIVACAO_DE_CONTRATO_CANCELADO_POR_INADIMPLENCIA',
  'MUDAR_O_TITULAR_DO_PLANO',
  'ADESAO_AO_PAD_PROGRAMA_DE_APOSENTADOS_E_EX_FUNCIONARIOS',
];

/**
 * The services of a menu type: shortcuts in their order, those that are not for this member included, and the rest as the
 * menu. `isRestricted` gives what remains to members without rights or with a cancelled contract.
 */
export function servicesFor(plan: PlansTypes, member: Situation, isRestricted = false): Services {
  const covers = ({ plansCovered }: ServiceItem) => plansCovered.includes(plan);
  const positionOf = ({ planShortcuts }: ServiceItem) => planShortcuts?.[plan];
  const items = catalogue(member).filter(covers);
  const menu = items.filter((item) => !item.disabled && (item.onlyShortcutHome || positionOf(item) === undefined));
  if (isRestricted) {
    return {
      menu: menu.filter(({ id }) => withoutRightMenuItems.includes(id)),
      shortcuts: restrictedCatalogue(member).filter(covers),
    };
  }
  const shortcuts = items
    .filter((item) => positionOf(item) !== undefined)
    .sort((one, other) => positionOf(one)! - positionOf(other)!);
  return { menu, shortcuts };
}
