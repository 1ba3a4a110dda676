import { Role, SysRef, UIStage } from '#game';
import { buffUI } from '#views';
import { BattlePanel } from '../results/BattlePanel';
import { BuffListPanel } from './BuffListPanel';
import { shownStates } from './FellowBuffCell';

/** Of the band: around the rows, each row, at most, and with one sentence in it. */
const AROUND = 104;
const ROW = 124;
const MOST = 860;
const EMPTY = 160;
/** Ms between two looks at them: the battle goes on behind the panel. */
const PACE = 500;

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
    this.every(PACE, this._draw);
    this._draw();
  }

  private _draw(): void {
    const { _ui } = this;
    const field = SysRef.combatChlgManager.curField;
    const slots = field?.chlgInfo ? new Set(Object.values(field.stageDic)) : [];
    const fighters = [...slots]
      .flatMap(({ cret }) => (cret?.feature.dwCretTypeId ? [cret] : []))
      .sort((a, b) => a.index - b.index);
    _ui.labMyName.text = field?.getAtkerName() ?? '';
    _ui.labTargetName.text = field?.getTargetName() ?? '';
    const isCalm = fighters.every((cret) => !shownStates(cret).length);
    const ours = fighters.filter((cret) => cret instanceof Role);
    const theirs = fighters.filter((cret) => !(cret instanceof Role));
    _ui.labCalm.visible = isCalm;
    _ui.boxSides.visible = _ui.labHint.visible = !isCalm;
    _ui.boxBand.height = isCalm ? EMPTY : Math.min(MOST, AROUND + ROW * Math.max(ours.length, theirs.length));
    _ui.listSelf.array = ours;
    _ui.listTarget.array = theirs;
  }
}
