import '../texts';

export { MySchedulesNavigator } from './MySchedulesNavigator';
