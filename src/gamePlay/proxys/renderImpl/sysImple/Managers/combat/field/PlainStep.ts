import type { pbSingleCardAction } from '#netData';
import type { SkillTpl } from '../../../../../logicImpl/types/tpl/SkillTpl';
import { SkillTpl as Skills } from '../../../../../logicImpl/types/tpl/SkillTpl';
import type { BattleStep } from '../BattleStep';
import type { CombatFieldBase } from '../CombatFieldBase';
import type { CombatSlot } from '../CombatSlot';

/** An action without a show: what it does is there at once. */
export class PlainStep implements BattleStep {
  readonly skillTpl: SkillTpl | null;
  readonly isToggle = false;
  isPreRound = false;
  drivingAct: BattleStep | null = null;

  constructor(
    private readonly _field: CombatFieldBase,
    readonly actInfo: pbSingleCardAction,
  ) {
    const { skillid = 0, skilllv = 1 } = actInfo.castskills ?? {};
    this.skillTpl = Skills.queryByIDNLevel(skillid, skilllv);
  }

  addToggleAct(): void {}

  getActor(): CombatSlot | null {
    return this._field.getCombatStage(this.actInfo.tmpid);
  }

  procDetail(): void {
    const { _field, actInfo } = this;
    for (const { maineffect } of actInfo.castskills?.targets ?? []) {
      const slot = maineffect && _field.getCombatStage(maineffect.tmpid);
      if (slot) _field.flyNum(slot, maineffect.damagemask, Number(maineffect.changehp), Number(maineffect.finalhp));
    }
    _field.timeRun(600, this, () => _field.stepEnded(this), []);
  }
}
