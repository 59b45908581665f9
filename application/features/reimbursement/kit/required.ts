/** The rule for fields of reimbursement that can't be left empty. */
export const required = { required: 'REIMBURSEMENT.VALIDATIONS.COMMON.FIELD_REQUIRED' };
