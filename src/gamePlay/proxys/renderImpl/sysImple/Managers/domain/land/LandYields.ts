/*
 * Settles what the own land and the held cells have brought, and lets the player raise the land,
 * leave a cell or ring a bell for shelter. Each request first checks the shared Territory and
 * returns an error code before it changes anything there. The goods are worked out from the time
 * since the last payout, then awarded, and changes to cells are passed on through LandNews.
 */
import type { Asked } from '#game';
import type { Player } from '#sample';
import { empty, foundAfter, params, settlements } from '../domainRules';
import { pbTerritoryErrCode as Ret } from '../pbTerritoryErrCode';
import type { LandNews } from './LandNews';
import { broughtBy, gathered } from './Lands';
import type { Territory } from './Territory';

/** What players do with the land that they have. */
export class LandYields {
  constructor(
    private readonly _player: Player,
    private readonly _territory: Territory,
    private readonly _news: LandNews,
  ) {}

  /** What the own land has brought, or one of the cells. */
  collect(asked: Asked<'31.59'>): number {
    const player = this._player;
    const territory = this._territory;
    // A missing or zero cellindex means the own land; any other number picks a cell of the area.
    if (asked.cellindex) return this._collectFrom(asked);
    const { '挂机时间上限|d': most, '挂机资源结算|s': src, '期望挂机道具奖励|s': finds } = territory.ownRow;
    const seconds = player.now - territory.own.since;
    // Must run before empty, which is handed the same own object whose since and spare are read
    // here. With "1_30|8_40" and 5 settlements the currencies come to "1_150|8_200".
    const items = gathered(src, settlements(seconds, most), foundAfter(finds, seconds, most, territory.own.spare));
    // An empty string means nothing is whole yet; since and spare stay as they are, so the wait
    // goes on counting.
    if (!items) return Ret.pbTerritoryErrCode_EC_NOPRIZE;
    empty(territory.own, player.now, finds, most);
    player.award(items);
    return Ret.pbTerritoryErrCode_EC_SUCC;
  }

  raise(): number {
    // The price stands in the row of the level to be reached: going from 1 to 2 reads row 2. No
    // such row means the top.
    const next = this._player.row('mydb_MyTerritory_tbl', this._territory.own.level + 1);
    if (!next) return Ret.pbTerritoryErrCode_EC_MAXLV;
    if (!this._player.pay(next['升级消耗资源|s'])) return Ret.pbTerritoryErrCode_EC_NORES;
    this._territory.own.level++;
    return Ret.pbTerritoryErrCode_EC_SUCC;
  }

  giveUp(asked: Asked<'31.59'>): number {
    // Rows are compared by identity, so a cell of somebody else, or one that doesn't exist, finds
    // no holding.
    const holding = this._territory.held.find(({ cell }) => cell === this._territory.cellAt(asked));
    if (!holding) return Ret.pbTerritoryErrCode_EC_NOOCCUPY;
    const { items } = broughtBy(holding, this._player.now);
    // Unlike collecting, leaving goes ahead even when there is nothing to award.
    if (items) this._player.award(items);
    this._territory.lands.free(holding.cell);
    this._news.tellOthers(holding.cell);
    return Ret.pbTerritoryErrCode_EC_SUCC;
  }

  protect(): number {
    const player = this._player;
    const territory = this._territory;
    if (!territory.held.length) return Ret.pbTerritoryErrCode_EC_NOCELLS;
    if (territory.tries.bells >= player.setting(params.bells)) return Ret.pbTerritoryErrCode_EC_ITEMMAX;
    if (!player.pay(`${player.setting(params.bell)}_1`)) return Ret.pbTerritoryErrCode_EC_NOITEM;
    territory.tries.bells++;
    // Bells add up: with a shelter of 3600, now 1000 and an end at 2000, the new end is 5600. An
    // end already past reads as 0, so it counts from now. The key is the player, so one entry
    // covers all their cells.
    territory.lands.shelters.set(
      `${player.id}`,
      Math.max(player.now, territory.shelter) + player.setting(params.shelter),
    );
    return Ret.pbTerritoryErrCode_EC_SUCC;
  }

  /** What one of the player's cells has brought. */
  private _collectFrom(asked: Asked<'31.59'>): number {
    const player = this._player;
    const holding = this._territory.held.find(({ cell }) => cell === this._territory.cellAt(asked));
    if (!holding) return Ret.pbTerritoryErrCode_EC_NOOCCUPY;
    const { items } = broughtBy(holding, player.now);
    if (!items) return Ret.pbTerritoryErrCode_EC_NOPRIZE;
    const { cell } = holding;
    // The cell's own finds and time limit go in, the same two that broughtBy has just reckoned
    // with.
    empty(holding, player.now, cell['期望挂机道具奖励|s'], cell['挂机时间上限|d']);
    player.award(items);
    this._news.tellOwn();
    return Ret.pbTerritoryErrCode_EC_SUCC;
  }
}
