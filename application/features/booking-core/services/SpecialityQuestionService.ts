import { SignedInService, type Params } from './SignedInService';

/** The questions that the back end asks before some bookings, either as a tree or as a chat. */
export class SpecialityQuestionService extends SignedInService {
  routes = {
    specialtyQuestion: 'v1/booking-flow/health/speciality-question',
    specialityAnswer: 'v1/booking-flow/health/speciality-answer',
    smartSchedule: 'v1/booking-flow/health/speciality/smart-schedule',
    checkEleigibility: 'v1/booking/smartschedule/scheduler-script/check-eligibility',
    chat: 'v1/booking/smartschedule/scheduler-script/chat',
  };

  getSpecialtyQuestion = (params: Params) => this.get(this.routes.specialtyQuestion, params);
  fetchSpecialtyAnswer = (body: Params) => this.change(this.routes.specialityAnswer, body);
  getSmartSchedule = (params: Params, signal?: AbortSignal) => this.get(this.routes.smartSchedule, params, signal);
  checkEligibility = (params: Params, signal?: AbortSignal) =>
    this.getByChannel(this.routes.checkEleigibility, params, signal);
  fetchChat = (body: Params) => this.change(this.routes.chat, body);
}
