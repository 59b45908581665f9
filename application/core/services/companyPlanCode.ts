/** The codes of the company. They are sent as `cdEmpresaPlano`: as a list in bodies, as a text in queries. */
export { COMPANY_ID as default } from '@companies/RirudIvir/companyId';
