import type { pbFightResult, pbTowerRecord } from '#netData';
import type { Person, Player, StoredFight } from '#sample';
import { archiveOf, heraldOf, lookOf, News, storedFight } from '#sample';

type Stored = Partial<pbTowerRecord>;
/** The battles for each floor that were the fastest and those of the lowest power, of all players. */
type Notable = Map<number, readonly [fastest: Stored, lowest: Stored]>;
const RANKED = 100;
/** Floors that all hear of. */
const EVERY = 10;
/** `rectype` of the player's own record. */
const OWN = 2;
/** Of their power, what those use who begin at a higher level. */
const CAUTION = 0.8;

/** How far everybody has come in the tower, and the battles that are remembered. */
export class TowerBooks {
  readonly floors = this._player.table('mydb_shilianzhitajiangli_tbl');
  private readonly _notable = this._player.shared<Notable>('towerRecords', () => new Map());
  private readonly _tops = this._player.shared('towerTops', () => new Map<Player, { floor: number; round: number }>());
  private readonly _own = new Map<number, Partial<pbTowerRecord>>();
  top = 0;

  constructor(private readonly _player: Player) {}

  /** Robots are where their power would carry them. */
  floorOf({ power }: Person): number {
    return this.floors.filter((floor) => floor['推荐战力|d'] <= power).length;
  }

  ranking() {
    const robots = this._player.robots.map((robot, i) => ({
      onlyid: robot.id,
      name: robot.name,
      headId: lookOf(this._player, robot),
      round: 3 + (i % 9),
      record: this.floorOf(robot),
    }));
    const players = [...this._tops].map(([{ frame, id, look, name }, { floor, round }]) => ({
      onlyid: id,
      name,
      headId: look,
      headframe: frame,
      round,
      record: floor,
    }));
    return [...players, ...robots]
      .filter(({ record }) => record > 0)
      .sort((a, b) => b.record - a.record || a.round - b.round)
      .slice(0, RANKED)
      .map((row, i) => ({ ...row, rank: i + 1 }));
  }

  /** `stored` is how its last battle is found: it leads to all of them. */
  remember(floor: number, fights: readonly Partial<pbFightResult>[], stored: Omit<StoredFight, 'record'>): void {
    const player = this._player;
    const { id: fightid } = stored;
    const [first, ...next] = fights;
    // It can be shown to others for a long time.
    archiveOf(player).keep({ ...stored, record: { ...first, next } });
    const info = {
      fightid,
      floor,
      name: player.name,
      nheadId: player.look,
      onlyid: player.id,
      round: Math.max(...fights.map(({ newroundsize = 0 }) => newroundsize)),
      fightscore: fights.reduce((sum, { leftfightscore = 0 }) => sum + Number(leftfightscore), 0),
    };
    const [fastest, lowest] = this._notable.get(floor) ?? [info, info];
    this._notable.set(floor, [
      info.round < (fastest.round ?? 0) ? info : fastest,
      info.fightscore < Number(lowest.fightscore) ? info : lowest,
    ]);
    this._own.set(floor, info);
    player.send('16.31', { infos: [{ ...info, rectype: OWN }] });
  }

  tellRecords(floor: number): void {
    const mine = this._own.get(floor);
    if (mine) this._player.send('16.31', { infos: [this._shown(mine, OWN)] });
    this._player.send('16.32', {
      infos: (this._notable.get(floor) ?? []).map((info, rectype) => this._shown(info, rectype)),
    });
  }

  tellOwn(): void {
    this._player.send('16.31', { infos: Array.from(this._own.values(), (info) => this._shown(info, OWN)) });
  }

  /** All hear of who is the first on each tenth floor. */
  rise(index: number): void {
    const player = this._player;
    this.top = index;
    if (!(this.top % EVERY) && this.ranking().every(({ record }) => record < this.top))
      heraldOf(player).celebrate(player, News.FIRST_ON_FLOOR, this.top);
    // Of equals the first to have come so far stands ahead.
    this._tops.delete(player);
    this._tops.set(player, { floor: this.top, round: this._own.get(this.top)?.round ?? 0 });
    player.did('towerFloor');
  }

  /** Who begins at a higher level has climbed already. */
  beginLater(): void {
    this.top = this.floors.filter(
      (floor) => floor['推荐战力|d'] <= this._player.power * CAUTION && !floor['二队副本编号|d'],
    ).length;
    if (!this.top) return;
    this._tops.set(this._player, { floor: this.top, round: 9 });
    this._player.did('towerFloor', this.top);
  }

  leave(): void {
    this._tops.delete(this._player);
  }

  /** Records outlive their battles, which nobody can watch any longer then, and the names of those who hold them. */
  private _shown(info: Stored, rectype: number): Stored {
    const isKept = storedFight(this._player, info.fightid ?? 0);
    const { look, name } = this._player.players.find(({ id }) => id === info.onlyid) ?? {};
    return {
      ...info,
      name: name ?? info.name,
      nheadId: look ?? info.nheadId,
      rectype,
      fightid: isKept ? info.fightid : 0,
    };
  }
}
