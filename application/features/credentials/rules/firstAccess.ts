import { object } from 'yup';

import { emailField, phoneField } from './contacts';
import { defaultValuesWithoutEmailAndPhone, passwordFields } from './password';

export const defaultNewDataAndPassword = { email: '', phone: '', ...defaultValuesWithoutEmailAndPhone };

export const personalNewDataAndPasswordSchema = object({ email: emailField, phone: phoneField, ...passwordFields });
