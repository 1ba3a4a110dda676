/*
 * Shows the player's own match in the peak, always with the player on the left. Opening the panel,
 * new peak data and a changed line-up all send the same query, and the '32.13' reply brings the
 * cell that is drawn. _peak supplies just the state of the round, which decides whether the
 * line-up may still be edited.
 */
import type { PointerInput } from '#engine';
import { ManagerBase, ModelBox, MyLogicData, modelOf, SysRef, UIStage } from '#game';
import type { CenterArenaPeakMain } from '#netData';
import { juezhanchongtian7UI } from '#views';
import type { PeakCell } from './customizers';
import { fightsOf } from './fightsOf';
import { PeakQuery, ROUND_STATUS, TEAMS } from './gradeRules';
import { JZJCTSpectators } from './JZJCTSpectators';
import { pairingView } from './pairingView';
import { roundName, stageName } from './peakView';

/** Whom the player meets in the peak, before and after the fights. */
export class JZJCTMyracePanel extends ManagerBase<juezhanchongtian7UI> {
  private _peak: CenterArenaPeakMain | null = null;
  private _cell: PeakCell | null = null;

  constructor() {
    super(juezhanchongtian7UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '32.10': (peak) => {
        this._peak = peak;
        this._ask();
      },
      '32.13': ({ cell }) => {
        this._cell = cell;
        this._render();
      },
      formatrefresh: this._ask,
    });
  }

  OpenPanel(peak: CenterArenaPeakMain): void {
    // Stored before opening, so the first drawing already knows the state of the round.
    this._peak = peak;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._ask();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnFmt, btnLook } = this._ui;
    if (target === btnFmt) SysRef.cardFormatManager.openID(TEAMS[0]);
    if (target === btnLook && this._cell) JZJCTSpectators.getMe().showPanel(fightsOf(this._cell));
  }

  private _ask(): void {
    SysRef.jzjctManager._sendMsg(PeakQuery.QUERY_MYSTAT);
  }

  private _render(): void {
    const { _cell: cell, _ui } = this;
    // The buttons and labels stay as they are until a cell has come.
    if (!cell) return;
    // True if the player is the right side of the cell; pairingView then swaps the two, so labMine
    // and modelMine show the player.
    const turns = `${cell.right?.playeronlyID}` === `${MyLogicData.roleOnlyId}`;
    const { bouts, left, right } = pairingView(cell, turns);
    _ui.labMine.text = left.name;
    _ui.noteMine.text = left.note ?? '';
    _ui.labTheirs.text = right.name;
    _ui.noteTheirs.text = right.note ?? '';
    _ui.modelMine.getComponent(ModelBox).show(modelOf(left));
    _ui.modelTheirs.getComponent(ModelBox).show(modelOf(right));
    _ui.listBout.array = [...bouts];
    _ui.labStage.text = `${stageName(cell.period)} · ${roundName(cell.roundid)}`;
    // Fight ids exist once the match has been fought, which opens the replay and closes the
    // line-up.
    const hasFought = cell.fightId.length > 0;
    _ui.btnLook.disabled = !hasFought;
    // The line-up is also locked while the round is being fought and the ids haven't come yet.
    _ui.btnFmt.disabled = hasFought || this._peak?.roundStatu === ROUND_STATUS.FIGHTHING;
  }
}
