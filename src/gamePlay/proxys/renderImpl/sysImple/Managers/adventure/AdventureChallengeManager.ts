import type { FoeSeat } from '#game';
import { foesOf, InsMonTpl, ManagerBase, SysRef, TplTable, UIStage } from '#game';
import { maoxianzi2UI } from '#views';
import { AdventureAsk } from './AdventureAsk';
import { AdventureChallengeTpl } from './AdventureChallengeTpl';

/** The line-up that fights on the way. */
const LINE_UP = 0;

/** Who bars the way, and what it brings to pass. */
export class AdventureChallengeManager extends ManagerBase<maoxianzi2UI> {
  private _id = 0;

  constructor() {
    super(maoxianzi2UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
    this.followOpen({ '28.85': this.refreshPanel });
  }

  /** By its place in the table, from 1 on; without one, the last one again. */
  openByRobotID(id = this._id): void {
    this._id = id;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnChallenge.on('click', this, this._challenge);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const row = TplTable.getTbl(AdventureChallengeTpl).getFlattenList()[this._id - 1];
    this._ui.listRwd.array = [...(row?.reward ?? [])];
    if (!row || !InsMonTpl.queryByID(row.copyid)) return;
    this._ui.listRobot.array = foesOf(row.copyid).seats as FoeSeat[];
    this.refreshPanel();
  }

  refreshPanel(): void {
    this._ui.btnChallenge.disabled = SysRef.adventureBoard.process;
  }

  private _challenge(): void {
    const fight = (): void => SysRef.adventureBoard.ask(AdventureAsk.EOT_PROCESSEVENT);
    const begin = (): void => SysRef.adventureField.challenge(fight);
    SysRef.cardFormatManager.openID(LINE_UP, begin, null, true);
  }
}
