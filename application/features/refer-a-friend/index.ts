export { TrevanseBanner } from './TrevanseBanner';
export { TrevanseCard } from './TrevanseCard';
