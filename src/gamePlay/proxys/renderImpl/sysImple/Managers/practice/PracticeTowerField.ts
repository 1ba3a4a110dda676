import type { FightResult, InsTpl, ManagerBase } from '#game';
import {
  ChlgFailPanel,
  ChlgRwdPanel,
  InsTpl as InsTable,
  ItemTool,
  MapActType,
  ModeField,
  SysRef,
  TplTable,
} from '#game';
import type { pbQueryFightResultRet, pbTowerFightResult } from '#netData';

type Result = Omit<pbTowerFightResult, 'donetime' | 'topfloor'>;

/** Where the floors of the trial tower are fought for. Several teams fight one after the other. */
export class PracticeTowerField extends ModeField {
  private _fights: readonly FightResult[] = [];
  private _curInsID = 0;

  protected override get playsType(): number {
    return MapActType.PRACTICE_TOWER;
  }
  protected override get home(): ManagerBase {
    return SysRef.practiceTower;
  }

  get insID(): number {
    return this._curInsID;
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '7.29': ({ fights, thecode }) => thecode === 0 && this.playMultiTeamFight(fights) });
  }

  override setCombatInfo(...battle: Parameters<ModeField['setCombatInfo']>): void {
    super.setCombatInfo(...battle);
    this._curInsID = battle[1].id;
  }

  playMultiTeamFight(fights: readonly FightResult[]): void {
    // Other modes have battles of several teams, too.
    if (TplTable.getTbl(InsTable).getTplInfo(fights[0]?.insid ?? 0)?.mapActType !== this.playsType) return;
    if (fights.some((fight) => SysRef.combatChlgManager.isToldAgain(fight, this))) return;
    if (this.chlgInfo) this.overtake();
    this._fights = fights.slice(1);
    SysRef.combatChlgManager.handleChlgCombat(fights[0]);
    // The result is that of the last one.
    SysRef.combatChlgManager.left.begin(fights[fights.length - 1].insid);
  }

  override awaits(insid: number): boolean {
    return super.awaits(insid) || this._fights.some((fight) => fight.insid === insid);
  }

  override overtake(): void {
    this._fights = [];
    super.overtake();
  }

  /** The next team goes on at once. */
  override finishChlg(noCombat = false): void {
    const [next, ...rest] = this._fights;
    const row = next && TplTable.getTbl(InsTable).getTplInfo(next.insid);
    if (!row || this._isReplay) {
      this._fights = [];
      super.finishChlg(noCombat);
      return;
    }
    this._fights = rest;
    this.setCombatInfo(next as Parameters<ModeField['setCombatInfo']>[0], row, false);
    this.startChlgCombat();
  }

  /** "16.30" brings the rewards. */
  override handleChlgRet({ insid, thecode }: pbQueryFightResultRet, _row: InsTpl): void {
    if (thecode === 0) this._curInsID = insid;
  }

  showResult({ insid, iswin, prizeitems }: Result): void {
    const { combatChlgManager, practiceTower } = SysRef;
    if (combatChlgManager.isFromBefore(insid)) return;
    const back = (): void => practiceTower.requestUIInfo();
    const rwds = prizeitems.map(({ itemcount, itemid }) => ItemTool.splitAsItems(`${itemid}_${itemcount}`)[0]);
    if (iswin) ChlgRwdPanel.getMe().showPanel({ rwds }, this.playsType, false, insid, back);
    else ChlgFailPanel.getMe().showPanel(this.playsType, insid, true, back, back);
  }

  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    if (this._isReplay && isOpenWhenFinish) SysRef.funEntranceManager.changeUI2HomeMode();
  }
}
