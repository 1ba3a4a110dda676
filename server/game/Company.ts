import type { Person, Player } from '../Player';

/** Those of some robots who have come by now: the same list as long as nobody else comes. */
export class Company {
  private _list: readonly Person[] = [];
  private _all: readonly Person[] = [];
  private _when = '';

  /** `furthest` changes when others may have come. */
  of(all: readonly Person[], furthest: readonly number[], where: Pick<Player, 'hasCome'>): readonly Person[] {
    const when = furthest.join(' ');
    if (this._all !== all || this._when !== when) {
      this._list = all.filter((robot) => where.hasCome(robot));
      this._all = all;
      this._when = when;
    }
    return this._list;
  }
}
