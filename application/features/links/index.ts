export { addressIn, webAddress } from './addressIn';
export {
  BenefitsService,
  linksService,
  PerksClubService,
  productsAnswer,
  ReimbursementDentalService,
  ServicesScreenService,
  type KelvaroProduct,
  type LinkResponse,
} from './services';
export { useEmbedLinks } from './useEmbedLinks';
