import type { MonsterTpl } from '#src/game/resource/pattern/resource/templates/MonsterTpl';

/** Somebody who stands on the floor. */
export interface Foe {
  readonly tpl: MonsterTpl;
  /** The file of its face. */
  readonly borderRes: string;
  /** 0 to 1. */
  readonly life: number;
}
