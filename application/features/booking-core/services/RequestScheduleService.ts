import { SignedInService, type Params } from './SignedInService';

/** The queue of members who are called once there is an appointment for them. */
export class RequestScheduleService extends SignedInService {
  routes = {
    verifyIfUserAlreadyHaveARequestSchedule: '/v1/booking-flow/health/queue-permission',
    createRequest: '/v1/booking-flow/health/entry-queue',
    checkOpenSchedule: '/v1/booking-flow/health/open-scheduling',
  };

  verifyIfUserAlreadyHaveARequestSchedule = (params: Params) =>
    this.get(this.routes.verifyIfUserAlreadyHaveARequestSchedule, params);
  createRequestSchedule = (body: Params) => this.change(this.routes.createRequest, body);
  checkOpenSchedule = (params: Params) => this.get(this.routes.checkOpenSchedule, params);
}
