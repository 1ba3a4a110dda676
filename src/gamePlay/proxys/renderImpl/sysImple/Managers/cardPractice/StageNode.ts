import type { CardPracTpl } from './CardPracTpl';

/** A stage as it stands for the player. */
export interface StageNode {
  readonly tpl: CardPracTpl;
  /** All before it are cleared. */
  readonly canCha: boolean;
  /** Days since the event began. */
  readonly day: number;
  /** Server seconds. */
  readonly begintime: number;
  readonly clear: boolean;
  /** Its gift was taken. */
  readonly hasGet: boolean;
}
