/*
 * Lists the first row of each round in the wanted group and lets the player pick one. showMe
 * stores rows, grade and type before it opens the panel, because afterOpen fills the list from
 * them. The sure button passes the picked grade to the track of that type.
 */
import { ManagerBase, RewardTpl, RewardType, SysRef, UIStage } from '#game';
import { zhanling6UI } from '#views';

/** Offers the grades of a group by their grand rewards. */
export class OpRwdChoosePanel extends ManagerBase<zhanling6UI> {
  private _grade = 0;
  private _type = 0;
  private _firstRows: readonly RewardTpl[] = [];

  constructor() {
    super(zhanling6UI);
  }

  showMe(grade: number, group: string, type: number): void {
    const rounds = [...RewardTpl.roundsOf(type).values()].map(([first]) => first);
    this._firstRows = rounds.filter((row) => row.group === group);
    this._grade = grade;
    this._type = type;
    this.openMe();
  }

  override get holdsEdits(): boolean {
    // Without a matching grade the stored index is -1, so any picked entry then counts as an edit.
    return this.isOpen && this._ui.listGrade.selectedIndex !== this._stored;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnSure.on('click', this, this._choose);
  }

  protected override afterOpen(): void {
    const { listGrade } = this._ui;
    listGrade.array = this._firstRows.map((row) => ({ item: row.rmb[0], name: row.title.split('·').at(-1)! }));
    listGrade.selectedIndex = this._stored;
  }

  private get _stored(): number {
    return this._firstRows.findIndex(({ grade }) => grade === this._grade);
  }

  private _choose(): void {
    const row = this._firstRows[this._ui.listGrade.selectedIndex];
    const { fashionReward, optionReward } = SysRef;
    const track = this._type === RewardType.OP_REWARD ? optionReward : fashionReward;
    // No selection gives no row, and a locked track takes no new grade; either way the panel just
    // closes.
    if (row && !track.hasLock) track.selectGrade(row.grade);
    this.closeMe();
  }
}
