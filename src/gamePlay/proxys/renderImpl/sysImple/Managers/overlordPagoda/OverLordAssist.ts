import { timer } from '#engine';
import { ManagerBase, SysRef, Time, UIStage, UITools } from '#game';
import type { Int64, pbOverlordPagodaAssist, pbOverlordPagodaAssistInfo } from '#netData';
import { bazhezhita9UI } from '#views';
import { neighbours } from './neighbours';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';
import { PagodaAsk } from './pagodaRules';

const NONE = -1;

const isFriend = ({ onlyid }: pbOverlordPagodaAssistInfo): boolean =>
  neighbours.friendManager?.isRelation(onlyid) ?? false;

/** Players who can't get past a floor, and who could help them. */
export class OverLordAssist extends ManagerBase<bazhezhita9UI> {
  /** The open group of floors, and the floor that alone is shown; -1 is none. */
  rate = NONE;
  floor = NONE;
  private _infos: readonly pbOverlordPagodaAssistInfo[] = [];
  /** Server ms since which their time runs. */
  private _toldAt = 0;
  private _count = 0;

  constructor() {
    super(bazhezhita9UI);
  }

  protected override initManager(): void {
    this.follow({ [OverLordPagodaCmd.RET_OVERLORDPAGODA_ASSIST]: this._synced });
  }

  // --- What its cells ask
  /** Whether somebody waits between two floors whom the player can help. */
  getAssistRedById(first: number, last: number): boolean {
    const { fighting, floor: reached } = SysRef.overlordPagoda;
    return (
      fighting &&
      this._count > 0 &&
      this._infos.some(({ floor }) => floor >= first && floor <= last && floor <= reached)
    );
  }
  getRedById(floor: number): boolean {
    return this.getAssistRedById(floor, floor);
  }

  /** Opens a group, or with `changesGroup` off shows one of its floors. A second tap takes it back. */
  updataSelectIndex(floor: number, rate = NONE, changesGroup = true): void {
    if (changesGroup) {
      this.rate = this.rate === rate ? NONE : rate;
      this.floor = NONE;
    } else this.floor = this.floor === floor ? NONE : floor;
    this._render();
  }

  /** A request has run out. */
  refreshList(onlyId: Int64): void {
    this._infos = this._infos.filter(({ onlyid }) => `${onlyid}` !== `${onlyId}`);
    this._render();
  }

  /** The tower's button tells whether somebody waits. */
  sendRed(): void {
    SysRef.overlordPagoda.renderAssistTip(this.getAssistRedById(0, Number.POSITIVE_INFINITY));
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.listTab.ownRowHeights = true;
    UITools.bindListScrollTip(this._ui.listAssist, this._ui.imgArrow, null, true);
  }

  protected override afterOpen(): void {
    const { floors, floor } = SysRef.overlordPagoda;
    // Where a friend waits, or else somebody as high up as the player has been.
    const friend = this._infos.find((plea) => plea.floor <= floor && isFriend(plea));
    const asked = floors.groups.findLast(({ tpls }) => this.getAssistRedById(tpls[0].floor, tpls.at(-1)!.floor));
    const group = friend ? floors.at(friend.floor)?.assist : asked?.rate;
    this.rate = group ?? floors.at(Math.max(1, floor))?.assist ?? 1;
    this.floor = NONE;
    this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA, { nType: PagodaAsk.ASSISTS });
    this._render();
    // Rows have their own heights once they were drawn.
    timer.frameOnce(2, this, () => this._ui.listTab.scrollTo(this.rate - 1));
  }

  private _synced({ count, infos }: pbOverlordPagodaAssist): void {
    this._infos = infos;
    this._toldAt = Time.nowMs;
    this._count = count;
    this.sendRed();
    this._render();
  }

  private _render(): void {
    if (!this.isOpen) return;
    const { _ui } = this;
    const { floors } = SysRef.overlordPagoda;
    const shows = ({ floor }: pbOverlordPagodaAssistInfo): boolean =>
      this.floor === NONE ? this.rate === NONE || floors.at(floor)?.assist === this.rate : floor === this.floor;
    _ui.labCnt.text = `${this._count}`;
    const { floor: reached } = SysRef.overlordPagoda;
    _ui.labReach.text = reached ? `你到过第${reached}层，能帮困在这以下的人` : '先通过第1层，才帮得了别人';
    // Of what is still shut the next group says enough.
    const open = floors.groups.filter(({ tpls }) => tpls[0].floor <= reached);
    _ui.listTab.array = floors.groups.slice(0, open.length + 1);
    const gone = Math.floor((Time.nowMs - this._toldAt) / 1000);
    _ui.listAssist.array = this._infos
      .filter((plea) => shows(plea) && plea.timeval > gone)
      .sort((a, b) => Number(isFriend(b)) - Number(isFriend(a)))
      .map((plea) => ({ ...plea, timeval: plea.timeval - gone }));
    _ui.imgNo.visible = !_ui.listAssist.array.length;
  }
}
