import { SysRef } from '#game';
import { ShanHaiJingBeastSplash } from './beast/ShanHaiJingBeastSplash';
import { ShanHaiJingQuizSplash } from './quiz/ShanHaiJingQuizSplash';
import { ShanHaiJingTravelRwd } from './ShanHaiJingTravelRwd';
import { EVENT_TYPE } from './tpl/ShanHaiJingEventTpl';
import type { ShanHaiJingEventVO } from './vo/ShanHaiJingEventVO';

/** Beasts and questions open their splash. */
export function meet(event: ShanHaiJingEventVO): void {
  if (event.tpl?.eventType === EVENT_TYPE.BeastAttack) ShanHaiJingBeastSplash.getMe().open(event);
  if (event.tpl?.eventType === EVENT_TYPE.QuestionAndAnswer) ShanHaiJingQuizSplash.getMe().open(event);
}

/** The player is where it happened: a travel shows what it brought, all else waits to be dealt with. */
export function arrive(event: ShanHaiJingEventVO): void {
  event.isReached = true;
  if (event.tpl?.eventType === EVENT_TYPE.Travel) {
    ShanHaiJingTravelRwd.getMe().openWithInfo({ rewards: event.info?.reward ?? [], win: true, event });
    return;
  }
  SysRef.shanHaiJing.endTravel();
  meet(event);
}
