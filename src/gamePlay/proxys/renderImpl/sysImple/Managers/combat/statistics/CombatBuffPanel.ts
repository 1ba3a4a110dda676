import { Role, SysRef, UIStage } from '#game';
import { buffUI } from '#views';
import { BattlePanel } from '../results/BattlePanel';
import { BuffListPanel } from './BuffListPanel';

/** The statuses of all who fight now. */
export class CombatBuffPanel extends BattlePanel<buffUI> {
  constructor() {
    super(buffUI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.imgBg.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    this.onceClosed(() => BuffListPanel.getMe().closeMe());
    const { _ui } = this;
    const field = SysRef.combatChlgManager.curField;
    const slots = field?.chlgInfo ? new Set(Object.values(field.stageDic)) : [];
    const fighters = [...slots]
      .flatMap(({ cret }) => (cret?.feature.dwCretTypeId ? [cret] : []))
      .sort((a, b) => a.index - b.index);
    _ui.labMyName.text = field?.getAtkerName() ?? '';
    _ui.labTargetName.text = field?.getTargetName() ?? '';
    _ui.listSelf.array = fighters.filter((cret) => cret instanceof Role);
    _ui.listTarget.array = fighters.filter((cret) => !(cret instanceof Role));
  }
}
