import type { Idol } from '#game';
import { MyLogicData, SendMsgTools, SysRef, WorshipPanel } from '#game';
import type { pbRaceRankInfo, stRaceRankList } from '#netData';
import { ArenaQuery } from './ArenaCmd';

type Top = Idol & pbRaceRankInfo;

const PLACES = 3;
/** Those whom the player can honour today. */
export const idolsOf = ({ infos, onlyids }: stRaceRankList): pbRaceRankInfo[] =>
  infos
    .slice(0, PLACES)
    .filter(
      (row) => !onlyids.some((id) => `${id}` === `${idOf(row)}`) && `${row.onlyid}` !== `${MyLogicData.roleOnlyId}`,
    );

const idOf = ({ botid, onlyid }: pbRaceRankInfo) => (Number(onlyid) ? onlyid : botid);

/** The best three of the arena, whom the others honour once a day. */
export class ArenaTop3Panel extends WorshipPanel<Top> {
  private _tops: readonly Top[] = [];

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      '16.20': ({ targetonlyid, thecode }) => this._worshipped(`${targetonlyid}`, thecode),
      '28.29': this._ask,
    });
  }

  showPanel({ infos, onlyids }: stRaceRankList): void {
    const honoured = new Set(onlyids.map((id) => `${id}`));
    this._tops = infos
      .slice(0, PLACES)
      .map((row, i) => ({ ...row, id: i + 1, hasWorShip: honoured.has(`${idOf(row)}`) }));
    if (this.isOpen) this.render(this._tops);
    else this.openMe();
  }

  protected honour(top: Top): void {
    this.sendRpcNotice('16.6', { querytype: ArenaQuery.WORSHIP, onlyid: idOf(top) });
  }

  protected override afterOpen(): void {
    this.render(this._tops);
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    SysRef.arenaManager.renewRanks();
  }

  private _worshipped(target: string, thecode: number): void {
    SendMsgTools.msgByOper('16.20', thecode);
    if (thecode !== 0) return;
    this._tops = this._tops.map((top) =>
      [`${top.onlyid}`, `${top.botid}`].includes(target) ? { ...top, hasWorShip: true, worship: top.worship + 1 } : top,
    );
    this.render(this._tops);
  }
}
