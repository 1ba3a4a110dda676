import type { PointerInput } from '#engine';
import { ManagerBase, MyLogicData, SendMsgTools, UIStage } from '#game';
import type { pbRaceRankInfo, stQueryRaceInfoRet, stRaceRankList } from '#netData';
import { pk9UI } from '#views';
import { ArenaQuery } from './ArenaCmd';

/** One of the first three, and whether the player has honoured them today. */
type Top = pbRaceRankInfo & { id: number; hasWorShip: boolean };

const PLACES = 3;
const idOf = ({ botid, onlyid }: pbRaceRankInfo) => (Number(onlyid) ? onlyid : botid);

/** The best three of the arena, whom the others honour once a day. */
export class ArenaTop3Panel extends ManagerBase<pk9UI> {
  private _tops: readonly Top[] = [];
  private _arenaInfo: stQueryRaceInfoRet | null = null;

  constructor() {
    super(pk9UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '16.20': ({ targetonlyid, thecode }) => this._worshipped(`${targetonlyid}`, thecode) });
  }

  showPanel({ infos, onlyids }: stRaceRankList, arenaInfo: stQueryRaceInfoRet): void {
    const honoured = new Set(onlyids.map((id) => `${id}`));
    this._arenaInfo = arenaInfo;
    this._tops = infos
      .slice(0, PLACES)
      .map((row, i) => ({ ...row, id: i + 1, hasWorShip: honoured.has(`${idOf(row)}`) }));
    this.openMe();
  }

  /** Honours the one in this place, from 0. */
  reqWorShip(index: number): void {
    const top = this._tops[index];
    if (top && !top.hasWorShip) this.sendRpcNotice('16.6', { querytype: ArenaQuery.WORSHIP, onlyid: idOf(top) });
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
  }

  protected override afterOpen(): void {
    if (this._arenaInfo) for (let i = 0; i < PLACES; i++) this._render(i);
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    if (name.startsWith('btnWorship')) this.reqWorShip(Number(name.at(-1)));
  }

  private _render(i: number): void {
    const { _ui } = this;
    const top = this._tops[i];
    const isOwn = !!top && `${top.onlyid}` === `${MyLogicData.roleOnlyId}`;
    _ui[`box${i}` as 'box0'].dataSource = top ?? null;
    _ui[`btnWorship${i}` as 'btnWorship0'].disabled = !top || top.hasWorShip || isOwn;
    _ui[`labTop${i}` as 'labTop0'].text = top?.name ?? '虚位以待';
    _ui[`labWorship${i}` as 'labWorship0'].text = `${top?.worship ?? 0}`;
  }

  private _worshipped(target: string, thecode: number): void {
    SendMsgTools.msgByOper('16.20', thecode);
    const index = this._tops.findIndex(({ botid, onlyid }) => [`${onlyid}`, `${botid}`].includes(target));
    const top = this._tops[index];
    if (thecode !== 0 || !top) return;
    top.hasWorShip = true;
    top.worship++;
    this._render(index);
  }
}
