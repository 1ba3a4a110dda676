import type { RankReward } from '#game';
import {
  ItemTool,
  ManagerBase,
  MyLogicData,
  ownDuelist,
  rewardTiers,
  SexType,
  SysRef,
  TimerCountMode,
  TimerServer,
  UIStage,
} from '#game';
import type { stQueryRaceInfoRet, stRaceRankList } from '#netData';
import { pk7UI } from '#views';
import type { ArenaRank } from './ArenaRankInfoItem';
import { ArenaTpl } from './ArenaTpl';

const RANKS = 0;
const SEASON = 1;
const PODIUM = 3;

/** The arena's ranking, and what its places get. */
export class ArenaRankPanel extends ManagerBase<pk7UI> {
  private _ranks: readonly ArenaRank[] = [];
  private _info: stQueryRaceInfoRet | null = null;
  private readonly _rest = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');

  constructor() {
    super(pk7UI);
  }

  protected override initManager(): void {
    // A season has ended or begun, or the player has fought.
    this.followOpen({ '16.7': this._ask });
  }

  /** While it is open, what is new takes its place on the page in sight. */
  showPanel({ infos }: stRaceRankList, info: stQueryRaceInfoRet): void {
    this._ranks = infos.map((row, i) => ({ ...row, id: i + 1 }));
    // The list is newer.
    const own = this._ranks.find(({ onlyid }) => `${onlyid}` === `${MyLogicData.roleOnlyId}`);
    this._info = own ? { ...info, rankindex: own.id, racepoint: own.racepoint } : info;
    if (this.isOpen) this._renew();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabArena.on('select', this, this._render);
    this._rest.timerListener = (_, text) => {
      this._ui.labRestTime.text = this._info?.lefttime ? `赛季余 ${text}` : `${text}后开始`;
    };
  }

  protected override afterOpen(): void {
    this._ui.tabArena.selectedIndex = RANKS;
    this._renew();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    SysRef.arenaManager.renewRanks();
  }

  private _renew(): void {
    const { _ranks, _ui } = this;
    for (const [i, box] of [_ui.box0, _ui.box1, _ui.box2].entries()) box.dataSource = _ranks[i] ?? null;
    this._rest.startLeft(SysRef.arenaManager.restMs);
    this._render();
  }

  protected override afterClose(): void {
    this._rest.stopCount();
  }

  private _render(): void {
    const { _info: info, _ranks, _ui } = this;
    const tab = _ui.tabArena.selectedIndex;
    _ui.boxRanks.visible = tab === RANKS;
    _ui.boxRwds.visible = tab !== RANKS;
    if (!info) return;
    if (tab === RANKS) {
      _ui.listRank.array = _ranks.slice(PODIUM);
      _ui.boxMy.dataSource = this._own(info);
      return;
    }
    const column = tab === SEASON ? 'rwd4Version' : 'rwd4Daily';
    _ui.listRwd.array = rewardTiers(
      ArenaTpl.all.map((row) => ({ id: row.id, rwd: pairsOf(row[column]) })),
      info.rankindex,
    );
    _ui.labMyRwd.text = info.rankindex > 0 ? `你在第${info.rankindex}名` : '上台一战，便有名次';
    _ui.listMyRwd.array = info.rankindex > 0 ? pairsOf(ArenaTpl.at(info.rankindex)?.[column] ?? '') : [];
  }

  private _own({ racepoint, rankindex }: stQueryRaceInfoRet): ArenaRank {
    const { name, power } = ownDuelist();
    return {
      id: rankindex,
      name,
      fightscore: power,
      racepoint,
      onlyid: MyLogicData.roleOnlyId,
      headId: SexType.myLook,
      botid: 0,
      sex: MyLogicData.sex,
      headframe: 0,
      worship: 0,
      bodyId: 0,
      titleId: 0,
    };
  }
}

const pairsOf = (items: string): RankReward['rwd'] =>
  ItemTool.splitAsItems(items).map(({ dwBaseId, dwCount }) => ({ type: dwBaseId, value: dwCount }));
