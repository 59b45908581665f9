import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { person } from '@/core/session';
import type { BottomDrawerHandle } from '@/design-system';
import { isExam, newRulesPsychotherapy, type Choice } from '@/features/booking-core';

import { afterChoice, useBookingOperations, useSource, useSteps, type Check } from '../../flow';
import { runChecks, type Halt, type Run } from './checks';
import { logReferral, logSelection } from './events';

/** A run that has stopped until the member answers a dialog or drawer. */
export interface Standing {
  run: Run;
  halt: Halt;
  rest: readonly Check[];
}

/**
 * Runs all checks after the member has pressed a specialty or exam, and then opens the next step. If they press another
 * one or go back, the run is aborted and opens nothing.
 */
export function useChoose() {
  const navigation = useNavigation();
  const { next } = useSteps();
  const { now, tap, chooseExam, chooseSpecialty } = useBookingOperations();
  const source = useSource();
  const [isChecking, setIsChecking] = useState(false);
  const [standing, setStanding] = useState<Standing>();
  const [isTold, setIsTold] = useState(false);
  const running = useRef<AbortController>(undefined);
  const guidelines = useRef<BottomDrawerHandle>(null);
  const authorization = useRef<BottomDrawerHandle>(null);
  const programme = useRef<BottomDrawerHandle>(null);
  useEffect(() => () => running.current?.abort(), []);

  const nameOf = ({ choice }: Run) => (isExam(choice) ? choice.dsTipoExame : choice.dsEspecialidade);
  const keep = ({ choice, booked }: Run) =>
    isExam(choice) ? chooseExam(choice, booked) : chooseSpecialty(choice, booked);
  const open = (run: Run, rest: readonly Check[], halt?: Halt) => {
    if (!halt) {
      keep(run);
      return next(afterChoice(now()));
    }
    if (halt.type === 'triage') return next(halt.step);
    if (halt.type === 'programme' && halt.state) {
      return next('programme', { type: halt.state, programType: halt.programme });
    }
    if (halt.type === 'replace') {
      keep(run);
      return next('replace');
    }
    const needsReferral = halt.type === 'sessions' ? newRulesPsychotherapy(halt.code) : halt.type === 'block';
    if (needsReferral && !isExam(run.choice))
      logReferral(now(), nameOf(run), halt.type === 'sessions' ? 'nmUf' : 'cdUf');
    setStanding({ run, halt, rest });
    if (halt.type === 'guidelines') guidelines.current?.open();
    else if (halt.type === 'programme') programme.current?.open();
    else if (halt.type === 'block' && isExam(run.choice)) authorization.current?.open();
    else setIsTold(true);
  };

  const go = async (run: Run, names: readonly Check[]) => {
    setIsChecking(true);
    const isSamePerson = person.hold();
    const result = await runChecks(run, names);
    if (run.signal.aborted) return;
    setIsChecking(false);
    if (!result || !isSamePerson() || !navigation.isFocused()) return;
    open(run, result.rest, result.halt);
  };

  const choose = (choice: Choice, { isAfterProgramme = false } = {}) => {
    running.current?.abort();
    running.current = new AbortController();
    const booking = now();
    const names = booking.flow.checks[booking.schedulingType];
    if (!isExam(choice)) tap(choice);
    const run: Run = { choice, booking, source, signal: running.current.signal };
    // Where a programme may come first, its check tells of the choice.
    if (!names.includes('programme')) logSelection(choice, booking.schedulingType);
    void go(run, isAfterProgramme ? names.slice(names.indexOf('programme') + 1) : names);
  };

  return {
    choose,
    isChecking,
    standing,
    isTold,
    close: () => setIsTold(false),
    drawers: { guidelines, authorization, programme },
    /** Call this when the member has read the guidelines and goes on. */
    goOn: () => {
      if (standing) void go(standing.run, standing.rest);
    },
  };
}
export type Choosing = ReturnType<typeof useChoose>;
