export {
  FinancialInvoiceStatusEnum,
  getMostPriorityBill,
  toObligation,
  type Obligation,
  type PendingBill,
} from './bills';
export { getHomeDetails, type HomeDetailsRecord } from './homeDetails';
export { getObligationsListTavernio, regionalMember } from './regionalBills';
export { refreshHomeDetails, useHomeDetails } from './useHomeDetails';
