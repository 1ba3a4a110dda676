import type { Int64, pbBadgeInfo, stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { isOpenTo } from '#sample';
import type { BadgeRows } from './BadgeRows';

/** The kind of places that heroes have for badges. */
const PLACES = 7;
/** The most that come at a time. */
const MOST = 999;
export const Refusal = { NOT_FOUND: 1, CLOSED: 2, TOO_FEW: 3, HIGHEST: 4 } as const;
const NOBODY: pbBadgeInfo = { onlyId: 0, baseId: 0, expVal: 0, starVal: 0, attr: [] };
/** The first of those that all heroes have whose player begins later. */
const USUAL = 140011;

const isThere = ({ onlyId }: pbBadgeInfo): boolean => Number(onlyId) !== 0;

/** Where badges lie: on heroes or in their own bag. */
export class BadgePlaces {
  private readonly _bag = new Map<string, pbBadgeInfo>();
  private readonly _places = this._player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === PLACES);

  constructor(
    private readonly _player: Player,
    private readonly _rows: BadgeRows,
  ) {}

  tell(): void {
    this._player.send('3.215', { infos: [...this._bag.values()] });
  }

  wornBy(hero?: stSingleCardInfo): readonly pbBadgeInfo[] {
    return (hero?.badges ?? []).filter(isThere);
  }

  find(id: Int64, hero?: stSingleCardInfo): pbBadgeInfo | undefined {
    return this.wornBy(hero).find(({ onlyId }) => `${onlyId}` === `${id}`) ?? this._bag.get(`${id}`);
  }

  inBag(ids: readonly Int64[]): readonly pbBadgeInfo[] {
    return ids.flatMap((id) => this._bag.get(`${id}`) ?? []);
  }

  lay(badges: readonly pbBadgeInfo[]): void {
    for (const badge of badges) this._bag.set(`${badge.onlyId}`, badge);
    if (badges.length) this._player.send('3.216', { infos: [...badges] });
  }

  take(ids: readonly Int64[]): void {
    const gone = ids.filter((id) => this._bag.delete(`${id}`));
    if (gone.length) this._player.send('3.217', { onlyIds: gone });
  }

  make(baseId: number, count: number): void {
    this.lay(Array.from({ length: Math.min(count, MOST) }, () => this._new(baseId)));
  }

  /** A badge has grown, wherever it lies. */
  change(badge: pbBadgeInfo, hero?: stSingleCardInfo): void {
    const place = (hero?.badges ?? []).findIndex(({ onlyId }) => `${onlyId}` === `${badge.onlyId}`);
    if (hero && place >= 0) this._wear(hero, place, badge);
    else this.lay([badge]);
  }

  /** Puts on the new one, or takes off the old one when there is none. */
  swap(hero: stSingleCardInfo | undefined, oldId: Int64, newId: Int64): number {
    const now = this._bag.get(`${newId}`);
    const type = now && this._rows.levelOf(now)?.['装备类型|d'];
    const worn = hero?.badges ?? [];
    const place = now
      ? this._places.findIndex((row) => row['格子索引|d'] + 1 === type)
      : worn.findIndex(({ onlyId }) => Number(oldId) && `${onlyId}` === `${oldId}`);
    if (!hero || place < 0 || (Number(newId) && !now)) return Refusal.NOT_FOUND;
    if (now && !isOpenTo(this._player, hero, this._places[place])) return Refusal.CLOSED;
    if (now) this.take([newId]);
    this._wear(hero, place, now ?? NOBODY);
    this.lay(worn.slice(place, place + 1).filter(isThere));
    return 0;
  }

  /** A hero who was taken back to fewer stars or levels has fewer places. */
  shut(hero: stSingleCardInfo): void {
    const [badge] = this.inShutPlaces(hero);
    if (!badge) return;
    this.lay([badge]);
    this._wear(hero, hero.badges!.indexOf(badge), NOBODY);
  }

  inShutPlaces(hero: stSingleCardInfo): readonly pbBadgeInfo[] {
    return (hero.badges ?? []).filter(
      (badge, place) => isThere(badge) && !isOpenTo(this._player, hero, this._places[place]),
    );
  }

  /** The best of the bag for each place, or a usual one. */
  dress(id: number): void {
    this._places.forEach((row, place) => {
      const hero = this._player.heroes.get(id)!;
      if (!isOpenTo(this._player, hero, row)) return;
      const fitting = [...this._bag.values()].filter(
        (badge) => this._rows.levelOf(badge)?.['装备类型|d'] === place + 1,
      );
      const [best] = fitting.sort((a, b) => b.baseId - a.baseId);
      if (best) this._bag.delete(`${best.onlyId}`);
      this._wear(hero, place, best ?? this._new(USUAL + place));
    });
  }

  private _new(baseId: number): pbBadgeInfo {
    return { ...NOBODY, attr: [], onlyId: `${this._player.newId()}`, baseId };
  }

  private _wear(hero: stSingleCardInfo, place: number, badge: pbBadgeInfo): void {
    const badges = this._places.map((_, i) => (i === place ? badge : (hero.badges?.[i] ?? NOBODY)));
    this._player.updateHero({ cardonlyid: hero.cardonlyid, badges });
    this._player.strengthChanged(hero.cardonlyid);
  }
}
