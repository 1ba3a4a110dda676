import type { AttrEntry } from '#game';
import { AttrType, MyLogicData, TplTable, ZhuJueDaofaTpl } from '#game';
import type { pbGodWeaponInfo } from '#netData';

/** How far the player has come with an art. */
export interface DaoArt {
  readonly sign: number;
  /** Its stage. */
  readonly lev: number;
  readonly star: number;
  /** The row of both; the first one before it is activated. */
  readonly tpl: ZhuJueDaofaTpl;
  readonly act: boolean;
  /** How many stars and stages there are, both counted from 0. */
  readonly maxStar: number;
  readonly maxStage: number;
  /** The next step can be paid now. */
  readonly tip: boolean;
}

/** An art in the list of all. */
export interface ListedArt extends DaoArt {
  /** 0 when it can be activated now. */
  readonly canAct: 0 | 1;
  /** 0 when it is active. */
  readonly actStateNum: 0 | 1;
}

/** The arts of the player's main character, as far as the server has told of them. */
export class DaoArts {
  private _states: Readonly<Record<number, DaoArt>> | null = null;

  /** By sign, in the order of the table. */
  get all(): Readonly<Record<number, DaoArt>> {
    this._states ??= Object.fromEntries(
      TplTable.getTbl(ZhuJueDaofaTpl)
        .getAll()
        .map((rows) => [rows[0].sign, newArt(rows)]),
    );
    return this._states;
  }

  clear(): void {
    this._states = null;
  }

  /** Entries of anything else, such as relics, are left alone. */
  merge(infos: readonly Pick<pbGodWeaponInfo, 'index' | 'lev' | 'star'>[]): void {
    const changed = infos.flatMap(({ index: sign, lev, star }) => {
      const known = this.all[sign];
      const tpl = known && ZhuJueDaofaTpl.queryBySignNStarNLev(sign, star, lev);
      return tpl ? [[sign, { ...known, lev, star, tpl, act: true }] as const] : [];
    });
    this._states = { ...this.all, ...Object.fromEntries(changed) };
  }

  /** Looks anew which arts can take their next step, and says whether any can. */
  check(): boolean {
    const states = Object.values(this.all).map((art): [number, DaoArt] => [art.sign, { ...art, tip: canStep(art) }]);
    this._states = Object.fromEntries(states);
    return states.some(([, { tip }]) => tip);
  }

  /** Those that can be activated now, then the active ones, then the others; the best of each first. */
  get listed(): ListedArt[] {
    return Object.values(this.all)
      .map((art): ListedArt => ({ ...art, canAct: art.tip && !art.act ? 0 : 1, actStateNum: art.act ? 0 : 1 }))
      .sort(
        (a, b) =>
          a.canAct - b.canAct ||
          a.actStateNum - b.actStateNum ||
          b.tpl.quality - a.tpl.quality ||
          a.tpl.sign - b.tpl.sign,
      );
  }

  /** What all active ones give. */
  get attrs(): AttrEntry[] {
    const given = Object.values(this.all).flatMap(({ act, tpl }) => (act ? tpl.attr : []));
    return AttrType.combineAttrs([], given);
  }
}

function newArt(rows: readonly ZhuJueDaofaTpl[]): DaoArt {
  const [tpl] = rows;
  const countOf = (values: readonly number[]): number =>
    values.reduce((count, value) => (value === count ? count + 1 : count), 0);
  return {
    sign: tpl.sign,
    lev: 0,
    star: 0,
    tpl,
    act: false,
    tip: false,
    maxStar: countOf(rows.map(({ star }) => star)),
    maxStage: countOf(rows.map(({ stage }) => stage)),
  };
}

/** Nothing comes after its last star. */
export function isFinished({ act, lev, maxStage, maxStar, star }: DaoArt): boolean {
  const stages = maxStage - 1;
  const stars = maxStar - 1;
  const now = lev + star * stages;
  const top = stars * stages;
  return act && (lev ? now > top : now >= top);
}

function canStep(art: DaoArt): boolean {
  const next = ZhuJueDaofaTpl.getNextData(art.sign, art.star, art.lev, art.act);
  if (!next || isFinished(art) || art.tpl.restrict > MyLogicData.VipLev) return false;
  return !MyLogicData.isNotEnough([...next.costItem, ...next.costRes.map(([id, count]) => ({ id, count }))]);
}
