/** Sent as `cdEmpresaPlano`: the list itself in bodies, as text in queries. */
export { COMPANY_ID as default } from '@companies/RirudIvir/companyId';
