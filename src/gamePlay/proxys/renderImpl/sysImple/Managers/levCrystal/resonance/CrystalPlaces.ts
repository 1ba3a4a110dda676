import type { pbCrystalPlace, stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { busyCode, JADE, rankAt } from '#sample';
import { BEARERS, FIRST_PLACES, MOST_PLACES, placePrice, SHARD } from '../places';
import { CrystalRefusal } from './CrystalRefusal';

const COOLING = 902; // 共鸣水晶取下英雄后，格子冷却的秒数
const PRICE = 904; // 共鸣水晶立即结束冷却的鸣玉

/** Who holds the crystal up, and who stands in its places and has its level. */
export class CrystalPlaces {
  readonly all: pbCrystalPlace[] = Array.from({ length: FIRST_PLACES }, () => ({ hero: 0, lev: 0, free: 0 }));

  /** What the bearers have brought: the crystal lends no more, even if one of them was reborn since. */
  private _borne = Number.POSITIVE_INFINITY;

  constructor(private readonly _player: Player) {}

  /** The lowest level of those who hold it up; undefined while there are too few. */
  get bearersLevel(): number | undefined {
    return this._outside()[BEARERS - 1]?.lev;
  }

  open(): number {
    if (this.all.length >= MOST_PLACES) return CrystalRefusal.HIGHEST;
    if (!this._player.pay(`${SHARD}_${placePrice(this.all.length)}`)) return CrystalRefusal.TOO_FEW;
    this.all.push({ hero: 0, lev: 0, free: 0 });
    return 0;
  }

  put(index: number, id: number): number {
    const place = this.all[index];
    const hero = this._player.heroes.get(id);
    if (!place || place.hero || Number(place.free) > this._player.now) return CrystalRefusal.CLOSED;
    if (!hero) return CrystalRefusal.NO_HERO;
    const busy = busyCode(this._player, [id], 'resonate');
    if (busy) return busy;
    if (this._outside().slice(0, BEARERS).includes(hero)) return CrystalRefusal.BEARS;
    Object.assign(place, { hero: id, lev: hero.lev, free: 0 });
    this._borne = this.bearersLevel ?? 1;
    this._refresh(id);
    return 0;
  }

  take(index: number): number {
    const place = this.all[index];
    if (!place?.hero) return CrystalRefusal.CLOSED;
    const { hero } = place;
    Object.assign(place, { hero: 0, lev: 0, free: this._player.now + this._player.setting(COOLING) });
    this._refresh(hero);
    return 0;
  }

  /** The place can be used at once. */
  cool(index: number): number {
    const place = this.all[index];
    if (!place || Number(place.free) <= this._player.now) return CrystalRefusal.CLOSED;
    if (!this._player.pay(`${JADE}_${this._player.setting(PRICE)}`)) return CrystalRefusal.TOO_FEW;
    place.free = 0;
    return 0;
  }

  find(id: number): pbCrystalPlace | undefined {
    return this.all.find(({ hero }) => hero === id);
  }

  /** The crystal gives more now. */
  refreshAll(): void {
    for (const { hero } of this.all) if (hero) this._refresh(hero);
    this._player.strengthChanged(this._outside()[0]?.cardonlyid ?? 0);
  }

  /** A hero outside has changed, or goes. */
  follow(gone = 0): void {
    if (!this.all.some(({ hero }) => hero)) return;
    const before = Math.min(this._borne, this._shared);
    const left = this._outside().filter(({ cardonlyid }) => cardonlyid !== gone);
    this._borne = left[BEARERS - 1]?.lev ?? 1;
    if (Math.min(this._borne, this._shared) !== before) this.refreshAll();
  }

  private get _shared(): number {
    const { crystalLevel } = this._player;
    return this._player.row('mydb_dengjigongxiang_tbl', crystalLevel)?.['共享等级|d'] ?? crystalLevel;
  }

  /** What heroes in its places have of it. */
  lift({ cardid, cardonlyid, insqua, lev }: stSingleCardInfo) {
    if (!this.find(cardonlyid)) return undefined;
    const most = this._player.row('mydb_cardobj_tbl', cardid)?.['最高共鸣等级|d'] || Number.POSITIVE_INFINITY;
    const lifted = Math.max(lev, Math.min(this._shared, this._borne, most));
    return { iscrystalslothero: true, lev: lifted, insqua: Math.max(insqua, rankAt(lifted)) };
  }

  /** Those of a level of their own, the highest first: players see the same order. */
  private _outside(): stSingleCardInfo[] {
    const starOf = ({ cardid }: stSingleCardInfo): number =>
      this._player.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0;
    return [...this._player.heroes.values()]
      .filter(({ LianJieStarLev, cardonlyid }) => LianJieStarLev || !this._player.isLifted(cardonlyid))
      .sort((a, b) => b.lev - a.lev || starOf(b) - starOf(a) || a.cardonlyid - b.cardonlyid);
  }

  private _refresh(id: number): void {
    if (!this._player.heroes.has(id)) return;
    this._player.updateHero({ cardonlyid: id });
    this._player.strengthChanged(id);
  }
}
