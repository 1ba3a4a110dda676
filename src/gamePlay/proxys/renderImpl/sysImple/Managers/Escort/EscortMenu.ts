/*
 * Lists the convoys of other players and keeps asking for fresh ones while it is open. open and
 * refreshArr take the convoys out of the manager's map, without the own one; renderPanel filters
 * and sorts them anew at each call, so a convoy whose time is up drops out without a new answer.
 */
import { ManagerBase, SysRef, UIStage, UITools } from '#game';
import { junxu5UI } from '#views';
import { EscortOpt } from './escortRules';
import { isOwn, refusalOf, secondsLeft } from './lootRules';
import type { EscortInfo } from './RET_ESCORTSIMPLEINFO_CUS';

/** All convoys of others, those that the player could rob first. */
export class EscortMenu extends ManagerBase<junxu5UI> {
  private _convoys: readonly EscortInfo[] = [];

  constructor() {
    super(junxu5UI);
  }

  open(convoys: ReadonlyMap<string, EscortInfo>): void {
    this._take(convoys);
    this.openMe();
  }

  refreshArr(convoys: ReadonlyMap<string, EscortInfo>): void {
    this._take(convoys);
    this.renderPanel();
  }

  canLoot(convoy: EscortInfo): boolean {
    // An id or a quality of 0 is no convoy. Only null from refusalOf will do, so a refusal without
    // a text counts as one too.
    return !!Number(convoy.playeronlyid) && convoy.quality > 0 && refusalOf(convoy, SysRef.escort) === null;
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { listSupportMe } = this._ui;
    // Those that can be robbed come first, then the higher quality, then the earlier arrival: of
    // two equal ones that end at 1200 and 1500, the first leads. The filter makes a new array, so
    // sorting leaves _convoys as it was.
    listSupportMe.array = this._convoys
      .filter((convoy) => secondsLeft(convoy) > 0)
      .sort(
        (a, b) =>
          Number(this.canLoot(b)) - Number(this.canLoot(a)) ||
          b.quality - a.quality ||
          a.escortendtick - b.escortendtick,
      );
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listSupportMe, this._ui.imgArrow, null, true);
  }

  protected override afterOpen(): void {
    this.renderPanel();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    SysRef.escort.ask(EscortOpt.EOT_SIMPLEINFOS);
  }

  /** Its rows stop counting. */
  protected override afterClose(): void {
    this._ui.listSupportMe.array = [];
  }

  private _take(convoys: ReadonlyMap<string, EscortInfo>): void {
    this._convoys = [...convoys.values()].filter((convoy) => !isOwn(convoy));
  }
}
