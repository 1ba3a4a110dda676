import type { ShownCondition } from '#game';
import { ConditionFormat } from '#game';
import type { TombOfSwordTpl } from './TombOfSwordTpl';

/** The line-up for the tomb of swords, beside what the second star asks for. */
export class TombFormat extends ConditionFormat {
  stage: TombOfSwordTpl | null = null;

  protected override get condition(): ShownCondition | null {
    const { stage } = this;
    return stage && { kind: stage.con1, compare: stage.con1Type, count: stage.con1Parm, words: stage.showCon1 };
  }
}
