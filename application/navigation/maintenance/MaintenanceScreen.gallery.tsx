import '../texts';

export { MaintenanceScreen as default } from './MaintenanceScreen';
