import type { Answer } from '#game';
import type { Player, Row } from '#sample';
import { JADE, MonthCards, Surplus } from '#sample';
import { eGongFaEffect } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eGongFaEffect';
import { FarmCard, priceOf, RESET_PRICE, resetPrice } from './farmRules';

/** Codes of "2.78". */
const Refusal = {
  OPEN: 2,
  GROWN: 3,
  NOTHING: 4,
  SHORT: 5,
  CAPPED: 6,
  LOW: 7,
  NO_CARD: 9,
  RESTS: 10,
  HIGHEST: 11,
  NO_GOLD: 12,
  NO_JADE: 13,
} as const;
const WHOLE = 10_000;

interface Plant {
  readonly seed: number;
  readonly quality: number;
}

interface Bed {
  readonly plot: number;
  grade: number;
  /** When its rest ends, in server seconds. */
  end: number;
  /** Since when nothing stands on it. */
  empty: number;
  grown: Plant | null;
  /** The seed that is sown as soon as it can be, and since when that is known. */
  next: number;
  chosen: number;
}

interface Sowing {
  readonly landindex: number;
  readonly seedindex: number;
  readonly seedqua: number;
}

/** A player's beds, as the server keeps them. What changes them gives 0, or why it can't be. */
export class Beds {
  private readonly _beds = new Map<number, Bed>();
  /** Qualities that seeds were raised to, until they are sown: for a plot, or for plot 0 whichever comes next. */
  private readonly _raised = new Map<string, number>();
  private readonly _sown = new Map<number, number>();
  private readonly _cards: MonthCards;
  private readonly _surplus = new Surplus();

  constructor(private readonly _player: Player) {
    this._cards = MonthCards.of(_player);
  }

  get state(): Answer<'2.77'> {
    const choices = [...this._raised].map(([key, seedqua]) => {
      const [landindex, seedindex] = key.split('_').map(Number);
      return { landindex, seedindex, seedqua };
    });
    return {
      fields: [...this._beds.values()].map(({ end, grade, grown, next, plot }) => ({
        fieldindex: plot,
        fieldlandindex: grade,
        timeend: end,
        growupseed: grown?.seed ?? 0,
        prepireseed: next,
      })),
      seeds: choices.filter(({ landindex }) => landindex === 0),
      preseeds: choices.filter(({ landindex }) => landindex > 0),
      planttimes: [...this._sown].map(([itemid, itemcount]) => ({ itemid, itemcount })),
    };
  }

  /** Clears what the player has reached: tells whether that is more than before. */
  clear(): boolean {
    const before = this._beds.size;
    for (const row of this._player.table('mydb_farm_open_tbl')) {
      const reached = row['解锁类型|d'] === 0 ? this._player.level : this._player.vip.level;
      const plot = row['区块编号|d'];
      if (reached >= row['解锁条件|d'] && !this._beds.has(plot))
        this._beds.set(plot, { plot, grade: row['初始土地编号|d'], end: 0, empty: 0, grown: null, next: 0, chosen: 0 });
    }
    return this._beds.size > before;
  }

  /** What could be sown before midnight counts for the day that is over, also for those who were asleep. */
  dayEnds(): void {
    this.passes(this._midnight - 1);
  }

  newDay(): void {
    this._sown.clear();
    // What still waits had been sown too often, and can only grow from now on.
    for (const bed of this._beds.values()) {
      bed.chosen = Math.max(bed.chosen, this._midnight);
      // The card that it needs may have run out.
      if (bed.next && this._refuses(bed.next, bed)) bed.next = 0;
    }
  }

  private get _midnight(): number {
    return this._player.beginOf(this._player.today);
  }

  /** Sows what was chosen for beds that are ready by then: tells whether there were any. */
  passes(now = this._player.now): boolean {
    return [...this._beds.values()].filter((bed) => this._follow(bed, now)).length > 0;
  }

  /** Tries to raise a seed's quality. */
  raise(plot: number, seed: number): number {
    const quality = this.qualityOf(plot, seed);
    const row = this._seed(seed, quality);
    const refused = this._refuses(seed, plot ? this._beds.get(plot) : this._best);
    if (refused || !row) return refused || Refusal.LOW;
    if (!this._seed(seed, quality + 1)) return Refusal.HIGHEST;
    if (!this._pay([row])) return Refusal.SHORT;
    if (Math.random() * WHOLE < row['进阶概率|d']) this._raised.set(`${plot}_${seed}`, quality + 1);
    return 0;
  }

  qualityOf(plot: number, seed: number): number {
    return this._raised.get(`${plot}_${seed}`) ?? 1;
  }

  sow(plot: number, seed: number): number {
    const bed = this._beds.get(plot);
    const refused = this._isBusy(bed) || this._refuses(seed, bed) || this._capped(seed, 1);
    if (refused || !bed) return refused || Refusal.OPEN;
    this._plant(bed, { seed, quality: this.qualityOf(0, seed) }, this._player.now);
    this._raised.delete(`0_${seed}`);
    return 0;
  }

  /** Chooses what follows; a bed that is ready gets it at once. */
  sowNext(plot: number, seed: number): number {
    const bed = this._beds.get(plot);
    const refused = this._hasCard ? this._refuses(seed, bed) : Refusal.NO_CARD;
    if (refused || !bed) return refused || Refusal.OPEN;
    if (!this._isBusy(bed) && this._capped(seed, 1)) return Refusal.CAPPED;
    this._choose(bed, seed);
    return 0;
  }

  cancelNext(plot: number): number {
    const bed = this._beds.get(plot);
    if (!bed) return Refusal.OPEN;
    bed.next = 0;
    return 0;
  }

  /** One seed and quality for many beds: all of them, or none. */
  sowAll(sowings: readonly Sowing[], isNext: boolean): number {
    if (isNext && !this._hasCard) return Refusal.NO_CARD;
    const plots = new Set(sowings.map(({ landindex }) => landindex));
    if (!sowings.length || plots.size < sowings.length) return Refusal.OPEN;
    const steps: Row<'mydb_farm_seed_tbl'>[] = [];
    const begun = new Set<number>();
    for (const { landindex, seedindex: seed, seedqua } of sowings) {
      const bed = this._beds.get(landindex);
      const refused = (!isNext && this._isBusy(bed)) || this._refuses(seed, bed);
      if (refused || !this._seed(seed, seedqua)) return refused || Refusal.LOW;
      // What follows later counts then.
      const now = sowings.filter((each) => !isNext || !this._isBusy(this._beds.get(each.landindex)));
      const count = now.filter(({ seedindex }) => seedindex === seed).length;
      if (count && this._capped(seed, count)) return Refusal.CAPPED;
      // What a seed was raised to so far helps the first bed.
      const from = isNext || !begun.has(seed) ? this.qualityOf(isNext ? landindex : 0, seed) : 1;
      begun.add(seed);
      for (let quality = from; quality < seedqua; quality++) steps.push(this._seed(seed, quality)!);
    }
    if (!this._pay(steps)) return Refusal.SHORT;
    for (const { landindex, seedindex: seed, seedqua } of sowings) {
      const bed = this._beds.get(landindex)!;
      if (isNext) {
        this._raised.set(`${landindex}_${seed}`, Math.max(seedqua, this.qualityOf(landindex, seed)));
        this._choose(bed, seed);
      } else this._plant(bed, { seed, quality: Math.max(seedqua, this.qualityOf(0, seed)) }, this._player.now);
      if (!isNext) this._raised.delete(`0_${seed}`);
    }
    return 0;
  }

  /** What grew there: "701001_660", or why there is nothing. */
  harvest(plot: number): string | number {
    const bed = this._beds.get(plot);
    if (!bed?.grown) return bed ? Refusal.NOTHING : Refusal.OPEN;
    const { quality, seed } = bed.grown;
    const row = this._player
      .table('mydb_farm_prize_tbl')
      .find((row) => row['土地编号|d'] === bed.grade && row['种子编号|d'] === seed && row['种子品质|d'] === quality);
    bed.grown = null;
    bed.empty = this._player.now;
    this._player.did('harvest');
    this._follow(bed);
    const column = this._cards.leftOf(FarmCard.FOR_EVER)
      ? '永久卡奖励物品|s'
      : this._cards.leftOf(FarmCard.MONTHLY)
        ? '月卡奖励物品|s'
        : '奖励物品|s';
    return this._surplus.raise(row?.[column] ?? '', this._player.technique(eGongFaEffect.GFE_FARM_GETUP));
  }

  get ripe(): readonly number[] {
    return [...this._beds.values()].filter(({ grown }) => grown).map(({ plot }) => plot);
  }

  endRest(plot: number): number {
    const bed = this._beds.get(plot);
    const left = (bed?.end ?? 0) - this._player.now;
    if (!bed || left <= 0) return bed ? 0 : Refusal.OPEN;
    if (!this._player.pay(`${JADE}_${resetPrice(this._player.setting(RESET_PRICE), left)}`)) return Refusal.NO_JADE;
    bed.end = this._player.now;
    this._follow(bed);
    return 0;
  }

  improve(plot: number): number {
    const bed = this._beds.get(plot);
    const land = this._player.row('mydb_farm_land_tbl', (bed?.grade ?? 0) + 1);
    if (!bed || !land) return bed ? Refusal.HIGHEST : Refusal.OPEN;
    if (!this._player.pay(land['升级消耗|s'])) return Refusal.NO_GOLD;
    bed.grade++;
    return 0;
  }

  private get _hasCard(): boolean {
    return this._cards.leftOf(FarmCard.MONTHLY) + this._cards.leftOf(FarmCard.FOR_EVER) > 0;
  }

  private get _best(): Bed | undefined {
    return [...this._beds.values()].sort((a, b) => b.grade - a.grade)[0];
  }

  private _seed(seed: number, quality: number): Row<'mydb_farm_seed_tbl'> | undefined {
    return this._player.rowWith('mydb_farm_seed_tbl', { '种子编号|d': seed, '种子品质|d': quality });
  }

  /** Why this seed can't grow there; 0 when it can. */
  private _refuses(seed: number, bed: Bed | undefined): number {
    const row = this._seed(seed, 1);
    if (!bed || !row) return Refusal.OPEN;
    if (row['需要土地品质|d'] > bed.grade) return Refusal.LOW;
    return row['特权种子|d'] && !this._hasCard ? Refusal.NO_CARD : 0;
  }

  private _isBusy(bed: Bed | undefined, now = this._player.now): number {
    if (!bed) return Refusal.OPEN;
    return bed.grown ? Refusal.GROWN : bed.end > now ? Refusal.RESTS : 0;
  }

  private _capped(seed: number, count: number): number {
    const most = this._seed(seed, 1)?.['种植次数|d'] ?? 0;
    return most && (this._sown.get(seed) ?? 0) + count > most ? Refusal.CAPPED : 0;
  }

  private _pay(rows: readonly Row<'mydb_farm_seed_tbl'>[]): boolean {
    const costs = rows.map((row) =>
      [row['刷新消耗|s'], row['刷新消耗资源|s']].map((cost) => cost.split('_').map(Number)),
    );
    const steps = costs.map(([[, items = 0], [, coins = 0]]) => ({ items, coins }));
    const [[[item = 0], [coin = 0]] = [[], []]] = costs;
    const price = priceOf(steps, this._player.count(item));
    const parts = [price.items && `${item}_${price.items}`, price.coins && `${coin}_${price.coins}`];
    return !rows.length || this._player.pay(parts.filter(Boolean).join('|'));
  }

  private _plant(bed: Bed, plant: Plant, at: number): void {
    const row = this._player.rowWith('mydb_farm_prize_tbl', { '土地编号|d': bed.grade, '种子编号|d': plant.seed });
    bed.grown = plant;
    bed.end = at + Math.max(0, (row?.['CD时间|d'] ?? 0) - this._player.technique(eGongFaEffect.GFE_FARM_TIMEUP) * 60);
    this._sown.set(plant.seed, (this._sown.get(plant.seed) ?? 0) + 1);
  }

  private _choose(bed: Bed, seed: number): void {
    bed.next = seed;
    bed.chosen = this._player.now;
    this._follow(bed);
  }

  private _follow(bed: Bed, now = this._player.now): boolean {
    const { chosen, next, plot } = bed;
    if (!next || this._isBusy(bed, now) || this._capped(next, 1)) return false;
    bed.next = 0;
    this._plant(bed, { seed: next, quality: this.qualityOf(plot, next) }, Math.max(bed.end, bed.empty, chosen));
    this._raised.delete(`${plot}_${next}`);
    return true;
  }
}
