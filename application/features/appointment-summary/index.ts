export { formattedHour } from './hours';
export { ProtocolIconBox } from './ProtocolIconBox';
export { SquareDay } from './SquareDay';
