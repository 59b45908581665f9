export {
  FinancialInvoiceStatusEnum,
  getMostPriorityBill,
  toObligation,
  type Obligation,
  type PendingBill,
} from './bills';
export { getHomeDetails, type HomeDetailsRecord } from './homeDetails';
export { getObligationsListTavernio } from './regionalBills';
export { refreshHomeDetails, useHomeDetails } from './useHomeDetails';
export { useUrgentBill } from './useUrgentBill';
