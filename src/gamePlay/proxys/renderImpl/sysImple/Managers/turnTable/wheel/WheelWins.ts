import type { Person, Player } from '#sample';

interface Win {
  readonly zhuanpantype: number;
  /** They may take another name, and somebody else theirs. */
  readonly who: Pick<Person, 'name'>;
  readonly itemid: number;
  readonly timelog: number;
}

const TYPES = [0, 1, 2] as const;
const LOG = 40;

/** What everybody won, the latest last. Robots were here before. */
export class WheelWins {
  private readonly _all = this._player.shared('wheel', (): Win[] => {
    const { now, robots } = this._player;
    const rows = this._player.table('mydb_zhuanpanwupin_tbl');
    return TYPES.flatMap((zhuanpantype) => {
      const prizes = rows.filter((row) => row['类型|d'] === zhuanpantype);
      return robots.slice(0, 4).map((who, i) => {
        const itemid = Number(prizes[i]['道具|s'].split('_')[0]);
        return { zhuanpantype, who, itemid, timelog: now - 600 * (i + 1) };
      });
    });
  });
  private _renames = this._player.renames;

  constructor(private readonly _player: Player) {}

  tell(to: Player = this._player): void {
    to.send('2.50', { infos: this._all.map(({ who, ...win }) => ({ ...win, name: who.name })) });
  }

  tellEverybody(): void {
    for (const player of this._player.players) if (player.isOnline) this.tell(player);
  }

  add(zhuanpantype: number, items: readonly number[]): void {
    for (const itemid of items) this._all.push({ zhuanpantype, who: this._player, itemid, timelog: this._player.now });
    const own = this._all.filter((win) => win.zhuanpantype === zhuanpantype);
    const old = new Set(own.slice(0, -LOG));
    this._all.splice(0, this._all.length, ...this._all.filter((win) => !old.has(win)));
  }

  /** By its name the client knows what the player has won. */
  pass(): void {
    if (this._renames !== this._player.renames) this.tell();
    this._renames = this._player.renames;
  }

  /** Whoever takes the player's name has won none of it. */
  forget(): void {
    this._all.splice(0, this._all.length, ...this._all.filter(({ who }) => who !== this._player));
  }
}
