import { RTTool } from '#src/game/orv/render/sysTools/utils/RTTool';
import { CardFormatManager } from '../cardFormat/CardFormatManager';
import { meetsCondition } from './starCondition';

/** What the second star of a stage asks for: `con1` and `con1Type` as in `StarCondition`, and words that hold the number. */
export interface StageCondition {
  readonly con1: number;
  readonly con1Type: number;
  readonly con1Parm: number;
  readonly showCon1: string;
}

const LIGHT = '#edeef0';
const GAIN = '#3BBF98';
const LACK = '#FF8080';

/** A line-up for a stage with stars: it tells whether the heroes meet the condition. */
export abstract class ConditionFormat extends CardFormatManager {
  stage: StageCondition | null = null;

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.tabPanel.visible = false;
    this._ui.boxGem.visible = this.stage !== null;
  }

  protected override refreshMyFmt(): void {
    super.refreshMyFmt();
    this.judgeCon();
  }

  judgeCon(): void {
    if (!this.stage) return;
    const { con1, con1Parm, con1Type, showCon1 } = this.stage;
    const number = `${con1Parm}`;
    const at = showCon1.indexOf(number);
    const [before, after] = at < 0 ? [showCon1, ''] : [showCon1.slice(0, at), showCon1.slice(at + number.length)];
    const color = this.comCon(con1, con1Parm, con1Type) ? GAIN : LACK;
    this._ui.htmlDesc.innerHTML =
      RTTool.cStr(before, LIGHT) + (at < 0 ? '' : RTTool.cStr(number, color)) + RTTool.cStr(after, LIGHT);
  }

  /** Whether the heroes placed meet it. */
  comCon(kind: number, count: number, compare: number): boolean {
    const heroes = this.heroes.map(({ Camp, Level, Star, job }) => ({ camp: Camp, job, star: Star, level: Level }));
    return meetsCondition({ kind, compare, count }, heroes);
  }
}
