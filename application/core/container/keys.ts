export const FactoryKeys = {
  ContentsService: 'ContentsService',
  NoticesService: 'NoticesService',
  FiveStarsService: 'FiveStarsService',
  MyHospitalizationService: 'MyHospitalizationService',
  DotareService: 'DotareService',
  PreviewReimbursementService: 'PreviewReimbursementService',
  ReimbursementService: 'ReimbursementService',
  ScheduleExamService: 'ScheduleExamService',
  BeneficiaryBookingFlowService: 'BeneficiaryBookingFlowService',
  LocationSelectionService: 'LocationSelectionService',
  LinksService: 'LinksService',
} as const;
export type FactoryKeys = (typeof FactoryKeys)[keyof typeof FactoryKeys];
