import { RTTool } from '../../../../../../game/orv/render/sysTools/utils/RTTool';
import { CardFormatManager } from '../cardFormat/CardFormatManager';
import type { StarCondition } from './starCondition';
import { meetsCondition } from './starCondition';

/** A condition with its words, which hold its number. */
export interface ShownCondition extends StarCondition {
  readonly words: string;
}

const [LIGHT, GAIN, LACK] = ['#edeef0', '#3BBF98', '#d52a29'];

/** A line-up for a stage with stars: it tells whether the heroes meet the condition. */
export abstract class ConditionFormat extends CardFormatManager {
  protected abstract get condition(): ShownCondition | null;

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.tabPanel.visible = false;
    this._ui.boxGem.visible = this.condition !== null;
  }

  protected override refreshMyFmt(): void {
    super.refreshMyFmt();
    this.judgeCon();
  }

  judgeCon(): void {
    const { condition } = this;
    if (!condition) return;
    const heroes = this.heroes.map(({ Camp, Level, Star, job }) => ({ camp: Camp, job, star: Star, level: Level }));
    const number = `${condition.count}`;
    const at = condition.words.indexOf(number);
    const [before, after] =
      at < 0 ? [condition.words, ''] : [condition.words.slice(0, at), condition.words.slice(at + number.length)];
    const color = meetsCondition(condition, heroes) ? GAIN : LACK;
    this._ui.htmlDesc.innerHTML =
      RTTool.cStr(before, LIGHT) + (at < 0 ? '' : RTTool.cStr(number, color)) + RTTool.cStr(after, LIGHT);
  }
}
