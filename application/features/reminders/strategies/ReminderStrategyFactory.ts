import { ConsultStrategy } from './ConsultStrategy';
import {
  AccessPermissionStrategy,
  AwaitPeriodStrategy,
  CancelledContractStrategy,
  DigitalBoletoStrategy,
  MyReferralsStrategy,
  PrescriptionsStrategy,
  SuspendedContractStrategy,
  WithoutRightAndCacelledStrategy,
  WithoutRightStrategy,
  WithRightAndCancelledStrategy,
} from './planStrategies';
import type { ReminderStrategy } from './ReminderStrategy';

export class ReminderStrategyFactory {
  private static readonly strategies: ReminderStrategy[] = [
    new SuspendedContractStrategy(),
    new CancelledContractStrategy(),
    new WithoutRightStrategy(),
    new WithoutRightAndCacelledStrategy(),
    new WithRightAndCancelledStrategy(),
    new DigitalBoletoStrategy(),
    new AwaitPeriodStrategy(),
    new AccessPermissionStrategy(),
    new PrescriptionsStrategy(),
    new MyReferralsStrategy(),
    new ConsultStrategy(),
  ];

  /** The first that draws reminders of this kind. */
  static getStrategy(type: string): ReminderStrategy | undefined {
    return this.strategies.find((strategy) => strategy.canHandle(type));
  }
}
