/** For the fields of reimbursement that have to be filled in. */
export const required = { required: 'REIMBURSEMENT.VALIDATIONS.COMMON.FIELD_REQUIRED' };
