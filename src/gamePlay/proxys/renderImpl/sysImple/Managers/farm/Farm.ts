import type { ItemEntry, Reply } from '#game';
import { eGongFaEffect, MyLogicData, neighboursOf, TplTable } from '#game';
import { FarmCards } from './FarmCards';
import { FarmOpenTpl } from './FarmOpenTpl';
import { FarmRwdTpl } from './FarmRwdTpl';
import { FarmSeedTpl } from './FarmSeedTpl';
import { FarmTpl } from './FarmTpl';

const PLOTS = 6;
const techniques = neighboursOf<{ readonly zhuJueGongFa?: { getSpAddByType(kind: number): number } }>();

type State = Reply<'2.77'>;

/** A plot: a locked one shows the land that it will begin with. */
export type Land = State['fields'][number] & { readonly lock?: boolean };

/** A seed as it can be sown on a plot. */
export interface SeedEntry {
  /** Only those with a card sow it, and whether the player has one. */
  readonly isPre: boolean;
  readonly isAct: boolean;
  readonly seedindex: number;
  readonly seedqua: number;
  readonly icon: string;
  readonly name: string;
  readonly reqQua: number;
  readonly landindex: number;
  readonly landQua: number;
}

const choiceKey = (plot: number, seed: number): string => `${plot}_${seed}`;

/** The player's farm, as the server last told it. */
export class Farm {
  readonly cards = new FarmCards();
  private _farmArr: readonly Land[] = [];
  private _seedData = new Map<number, number>();
  private _preSeedData = new Map<string, number>();
  private _count = new Map<number, number>();

  update({ fields, planttimes, preseeds, seeds }: State): void {
    this._farmArr = fields;
    this._count = new Map(planttimes.map(({ itemcount, itemid }) => [itemid, Number(itemcount)]));
    this._seedData = new Map(seeds.map(({ seedindex, seedqua }) => [seedindex, seedqua]));
    this._preSeedData = new Map(
      preseeds.map(({ landindex, seedindex, seedqua }) => [choiceKey(landindex, seedindex), seedqua]),
    );
  }

  // --- Plots
  /** Those that are cleared. */
  get lands(): readonly Land[] {
    return this._farmArr;
  }
  /** All six. */
  get plots(): readonly Land[] {
    return Array.from({ length: PLOTS }, (_, i) => this.land(i + 1) ?? lockedPlot(i + 1));
  }
  land(plot: number): Land | null {
    return this._farmArr.find(({ fieldindex }) => fieldindex === plot) ?? null;
  }
  /** Ms. */
  restOf({ timeend }: Land): number {
    return Math.max(0, Number(timeend) * 1000 - MyLogicData.data.srvSysMS);
  }
  isCd(plot: number): boolean {
    const land = this.land(plot);
    return land !== null && this.restOf(land) > 0;
  }
  /** A seed can be sown there now. */
  isFree(plot: number): boolean {
    return !this.land(plot)?.growupseed && !this.isCd(plot);
  }
  get isRipe(): boolean {
    return this._farmArr.some(({ growupseed }) => growupseed > 0);
  }
  /** Something can be harvested or sown. */
  get isDue(): boolean {
    return this._farmArr.some((land) => land.growupseed > 0 || this.restOf(land) === 0);
  }
  /** Ms until the next plot has rested; infinite when none rests. */
  get nextRested(): number {
    return Math.min(...this._farmArr.map((land) => this.restOf(land) || Number.POSITIVE_INFINITY));
  }
  /** The seed that follows on a plot; 0 is none. */
  hasPre(plot: number): number {
    return this.land(plot)?.prepireseed ?? 0;
  }

  // --- Seeds
  /** How often it was sown today. */
  getCount(seed: number): number {
    return this._count.get(seed) ?? 0;
  }
  /** How often it still can be today. */
  leftOf(seed: number): number {
    const most = Farm.seedOf(seed, 1)?.count ?? 0;
    return most ? Math.max(0, most - this.getCount(seed)) : Number.POSITIVE_INFINITY;
  }
  qualityOf(seed: number): number {
    return this._seedData.get(seed) ?? 1;
  }
  raised(seed: number, quality: number): void {
    this._seedData.set(seed, quality);
  }
  /** The quality chosen for a seed that is to follow on a plot; null without a choice. */
  exitPre(plot: number, seed: number): FarmSeedTpl | null {
    const quality = this._preSeedData.get(choiceKey(plot, seed)) ?? (this.hasPre(plot) ? 1 : 0);
    return quality ? Farm.seedOf(seed, quality) : null;
  }
  raisedFor(plot: number, seed: number, quality: number): void {
    this._preSeedData.set(choiceKey(plot, seed), quality);
  }
  /** What can be sown on a plot now, or what can follow there. */
  seedsFor(landindex: number, landQua: number, isNext: boolean): SeedEntry[] {
    return (Farm.gradeOf(landQua)?.type ?? []).flatMap((seed) => {
      const quality = isNext ? (this.exitPre(landindex, seed)?.quality ?? 1) : this.qualityOf(seed);
      const tpl = Farm.seedOf(seed, quality);
      if (!tpl) return [];
      const { icon, name, pre, reqQua } = tpl;
      const entry = { isPre: pre !== 0, isAct: this.cards.hasAny, seedindex: seed, seedqua: quality };
      return [{ ...entry, icon, name, reqQua, landindex, landQua }];
    });
  }
  /** What a harvest brings the player. */
  prizeOf(grade: number, seed: number, quality: number): { readonly item: ItemEntry; readonly words: string } | null {
    const tpl = TplTable.getTbl(FarmRwdTpl).getFirstTplInfo({ index: grade, id: seed, quality });
    if (!tpl) return null;
    const { actForever, isAct } = this.cards;
    const [items, words] = actForever
      ? [tpl.preRwd1, tpl.preDesc1]
      : isAct
        ? [tpl.preRwd, tpl.preDesc]
        : [tpl.rwd, tpl.desc];
    const [{ dwBaseId, dwCount } = { dwBaseId: 0, dwCount: 0 }] = items;
    const more = 1 + (techniques.zhuJueGongFa?.getSpAddByType(eGongFaEffect.GFE_FARM_GETUP) ?? 0);
    return { item: { dwBaseId, dwCount: Math.floor(Number(dwCount) * more) }, words };
  }

  // --- Tables
  static gradeOf(grade: number): FarmTpl | null {
    return TplTable.getTbl(FarmTpl).getTplInfo(grade);
  }
  static isMax(grade: number): boolean {
    return !Farm.gradeOf(grade + 1);
  }
  static openingOf(plot: number): FarmOpenTpl | null {
    return TplTable.getTbl(FarmOpenTpl).getTplInfo(plot);
  }
  /** All qualities of a seed, the lowest first. */
  static ladderOf(id: number): readonly FarmSeedTpl[] {
    return TplTable.getTbl(FarmSeedTpl).getTplInfo(0, { id }).list;
  }
  static seedOf(id: number, quality: number): FarmSeedTpl | null {
    return TplTable.getTbl(FarmSeedTpl).getFirstTplInfo({ id, quality });
  }
}

function lockedPlot(plot: number): Land {
  const fieldlandindex = Farm.openingOf(plot)?.id ?? 1;
  return { fieldindex: plot, fieldlandindex, timeend: 0, growupseed: 0, prepireseed: 0, lock: true };
}
