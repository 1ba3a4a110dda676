import type { AttrEntry, Card } from '#game';
import { GamePlayTpl, TplTable } from '#game';
import { PelletTpl } from './PelletTpl';

/** Pills taken of one kind, which goes by its attribute. */
interface Taken {
  readonly itemid: number;
  readonly itemcount: unknown;
}

/** An attribute that pills raise. */
export interface PelletAttr {
  /** By owned id. */
  readonly hero: number;
  readonly type: number;
  readonly value: number;
  readonly max: number;
}

const KINDS = [
  { type: 1, cap: 'hp', gain: 395 },
  { type: 2, cap: 'attack', gain: 393 },
  { type: 3, cap: 'defence', gain: 394 },
] as const;

const countOf = (taken: readonly Taken[], type: number): number =>
  Number(taken.find(({ itemid }) => itemid === type)?.itemcount ?? 0);

/** Empty below the star from which heroes take pills, unless they took some when they had it. */
export function pelletAttrs({ OnlyID: hero, Pellet, Star }: Card): PelletAttr[] {
  const row = TplTable.getTbl(PelletTpl).getTplInfo(Star);
  if (!row && !totalOf(Pellet)) return [];
  return KINDS.map(({ cap, gain, type }) => {
    const each = GamePlayTpl.queryValueByID(gain);
    const taken = countOf(Pellet, type);
    return { hero, type, value: taken * each, max: Math.max(row?.[cap] ?? 0, taken) * each };
  });
}

/** What pills have given a hero, whatever its star is now. */
export const gainsOf = (taken: readonly Taken[] = []): AttrEntry[] =>
  KINDS.map(({ gain, type }) => ({ type, value: countOf(taken, type) * GamePlayTpl.queryValueByID(gain) })).filter(
    ({ value }) => value > 0,
  );

export const totalOf = (taken: readonly Taken[]): number =>
  taken.reduce((sum, { itemcount }) => sum + Number(itemcount), 0);
