export { getOperationalCosts, TypeOperationalCosts, type OperationalCostsResult } from './getOperationalCosts';
