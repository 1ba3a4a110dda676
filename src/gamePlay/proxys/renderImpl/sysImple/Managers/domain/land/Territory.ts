import type { Asked } from '#game';
import type { Player } from '#sample';
import { FullLine } from '#sample';
import type { Spare } from '../domainRules';
import { foundAfter, params } from '../domainRules';
import { Lands } from './Lands';

/** The line-up that takes cells, as `AdvFmtType` numbers it. */
export const LINE = 3;

/** What land a player has, and where they may take more. */
export class Territory {
  readonly lands = Lands.of(this._player);
  readonly line = new FullLine(this._player, LINE);
  /** The own land: its level, and since when it has gathered. */
  readonly own = { level: 1, since: this._player.now, spare: new Map() as Spare };
  /** Free challenges, since when the next one comes back, and bells that were rung today. */
  readonly tries = { free: this._player.setting(params.challenges), since: 0, bells: 0 };
  /** Areas. */
  readonly unlocked = new Set<number>();

  constructor(private readonly _player: Player) {}

  get ownRow() {
    return this._player.row('mydb_MyTerritory_tbl', this.own.level)!;
  }

  get held() {
    return this.lands.of(this._player);
  }

  get busy() {
    return this.held.flatMap(({ line }) => line?.infos.map(({ cardonlyid }) => cardonlyid) ?? []);
  }

  get shelter(): number {
    const end = this.lands.shelterOf(this._player);
    return end > this._player.now ? end : 0;
  }

  /** Items that are whole because of what stayed last time: the client counts all others itself. */
  get leftover() {
    const { '挂机时间上限|d': most, '期望挂机道具奖励|s': finds } = this.ownRow;
    const seconds = this._player.now - this.own.since;
    const fresh = new Map(foundAfter(finds, seconds, most).map(({ itemcount, itemid }) => [itemid, itemcount]));
    return foundAfter(finds, seconds, most, this.own.spare)
      .map(({ itemcount, itemid }) => ({ itemid, itemcount: itemcount - (fresh.get(itemid) ?? 0) }))
      .filter(({ itemcount }) => itemcount > 0);
  }

  cellAt({ areatype, cellindex }: Pick<Asked<'31.59'>, 'areatype' | 'cellindex'>) {
    return this._player.rowWith('mydb_SeizeTerritory_tbl', { '领域编号|d': areatype, '领地位置|d': cellindex });
  }

  /** Free challenges come back one by one. */
  recover(): boolean {
    const each = this._player.setting(params.recovery);
    const most = this._player.setting(params.challenges);
    const back = this.tries.free < most ? Math.floor((this._player.now - this.tries.since) / each) : 0;
    if (back <= 0) return false;
    this.tries.free = Math.min(most, this.tries.free + back);
    this.tries.since = this.tries.free < most ? this.tries.since + back * each : 0;
    return true;
  }

  /** Who was once strong enough may always come back. */
  unlock(): boolean {
    const known = this.unlocked.size;
    for (const row of this._player.table('mydb_Territory_tbl'))
      if (this._player.level >= row['所需等级|d'] && this._player.power >= row['所需战力|d'])
        this.unlocked.add(row['领域编号|d']);
    return this.unlocked.size > known;
  }
}
