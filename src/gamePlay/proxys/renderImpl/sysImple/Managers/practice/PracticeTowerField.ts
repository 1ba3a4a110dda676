/*
 * Takes a tower battle from its data to the panel with the result and back to the tower. The base
 * class plays the battle, while this one supplies the kind of play, the home screen and the
 * tower's progress, and keeps the ID of the battle's row. The manager calls `showResult` when the
 * result arrives, and the panel is put off through `afterBattle`.
 */
import type { FightResult, ManagerBase, Tower } from '#game';
import { ChlgFailPanel, ChlgRwdPanel, InsTpl, ItemTool, MapActType, SeriesField, SysRef, TplTable } from '#game';
import type { pbQueryFightResultRet, pbTowerFightResult } from '#netData';

type Result = Omit<pbTowerFightResult, 'donetime' | 'topfloor'>;

/** Where the floors of the trial tower are fought for. */
export class PracticeTowerField extends SeriesField {
  private _curInsID = 0;

  protected override get playsType(): number {
    return MapActType.PRACTICE_TOWER;
  }
  protected override get home(): ManagerBase {
    return SysRef.practiceTower;
  }

  override get tower(): Tower {
    const { practiceTower: tower } = SysRef;
    return {
      isAtTop: tower.maxFloor,
      floor: tower.myInfo?.topfloor ?? 0,
      // Stops at the top and before a floor that isn't open yet; `true` makes `isOpenDay` tell the
      // player the day.
      goOn: () => {
        if (!tower.maxFloor && tower.isOpenDay(true)) tower.reqChaNextStage();
      },
    };
  }

  get insID(): number {
    return this._curInsID;
  }

  override setCombatInfo(...battle: Parameters<SeriesField['setCombatInfo']>): void {
    super.setCombatInfo(...battle);
    // The second argument is the `InsTpl` row, as `playNext` passes it.
    this._curInsID = battle[1].id;
  }

  protected override playNext(fight: FightResult): boolean {
    const row = TplTable.getTbl(InsTpl).getTplInfo(fight.insid);
    // Without a row there is nothing to set up, and `false` says that no battle follows.
    if (!row) return false;
    // Carried over from the battle before, so a replay goes on as a replay.
    const { _isReplay, _video } = this;
    this.setCombatInfo(fight as Parameters<SeriesField['setCombatInfo']>[0], row, _isReplay, false, _video);
    this.startChlgCombat();
    return true;
  }

  /** "16.30" brings the rewards. */
  override handleChlgRet({ insid, thecode }: pbQueryFightResultRet, _row: InsTpl): void {
    if (thecode === 0) this._curInsID = insid;
  }

  showResult({ insid, iswin, prizeitems }: Result): void {
    const { combatChlgManager, practiceTower } = SysRef;
    if (combatChlgManager.isFromBefore(insid)) return;
    const back = (): void => practiceTower.requestUIInfo();
    // `splitAsItems` takes text such as "701001_5", so ID and count are joined first; each text
    // holds one item.
    const rwds = prizeitems.map(({ itemcount, itemid }) => ItemTool.splitAsItems(`${itemid}_${itemcount}`)[0]);
    // The question for how an earlier battle ended may have brought it too soon.
    combatChlgManager.afterBattle(() => {
      if (iswin) ChlgRwdPanel.getMe().showPanel({ rwds }, this.playsType, false, insid, back);
      else ChlgFailPanel.getMe().showPanel(this.playsType, insid, true, back, back);
    });
  }

  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    if (this._isReplay && isOpenWhenFinish) SysRef.funEntranceManager.changeUI2HomeMode();
  }
}
