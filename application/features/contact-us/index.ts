import './texts';

export { ContactUs } from './ContactUs';
