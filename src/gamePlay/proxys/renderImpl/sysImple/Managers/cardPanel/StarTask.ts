import type { Card } from '../card/cardBase/Card';
import type { CardStarTask } from '../card/tpl/CardStarTask';

/** A star task as its panel gets it. */
export interface StarTask {
  readonly index: number;
  readonly taskid: number;
  /** Done. */
  readonly com: boolean;
  readonly data: Card;
  readonly tpl: CardStarTask;
  /** What the others that are done add to the level cap. */
  readonly addLev: number;
  tip: boolean;
}
