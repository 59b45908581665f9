export {
  dueTime,
  FinancialInvoiceStatusEnum,
  getMostPriorityBill,
  pendingBills,
  toObligation,
  type Obligation,
  type PendingBill,
} from './bills';
export { getHomeDetails, type HomeDetailsRecord } from './homeDetails';
export { getObligationsListTavernio, regionalCredentials } from './regionalBills';
export { useHomeDetails } from './useHomeDetails';
export { useUrgentBill } from './useUrgentBill';
