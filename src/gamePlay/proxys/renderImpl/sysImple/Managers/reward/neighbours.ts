import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** Where scores are earned, and the window around the passes, as soon as there are such. */
interface Neighbours {
  readonly dailyTaskManager?: ManagerBase;
  readonly krManager?: ManagerBase;
  readonly overlordPagoda?: ManagerBase;
  readonly overlordPagodaMan?: { readonly actIsOpen: boolean };
  readonly welfareManager?: { freshTabAndView(): void };
}

export const neighbours = neighboursOf<Neighbours>();
