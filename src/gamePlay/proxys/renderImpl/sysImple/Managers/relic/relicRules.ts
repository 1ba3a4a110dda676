import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { addAttrs } from '#src/gamePlay/proxys/logicImpl/types/attr/attrLists';

export const RELICS = [1, 2, 3, 4, 5] as const;
/** All four tasks are claimed. */
export const ACTIVE = 15;
/** What `gradetype` asks for. */
export const Grade = { LEVEL: 0, SKILL: 1, REFINE: 2, EMBLEM: 3, REBORN: 4, FUSION: 5 } as const;
/** Experience of one step. */
export const STEP = 10;
/** The global parameter with the level from which another relic can be fused in. */
export const FUSION_LEVEL = 66420001; // 法器达到这一级后，可以融入另一件法器

/** The state of a relic that its attributes follow from. */
export interface Grown {
  readonly index: number;
  readonly lev: number;
  readonly exp: number;
  readonly task: number;
  readonly sylev: number;
  readonly fusionindex: number;
}

/** What tables say of a relic at its level and at the next one, and of its emblem. */
export interface RelicGifts {
  readonly now: readonly AttrPair[];
  readonly next?: readonly AttrPair[];
  readonly maxExp: number;
  readonly emblem: readonly AttrPair[];
}

/** Experience already brings its share of the next level. */
export function levelAttrs({ exp }: Pick<Grown, 'exp'>, { maxExp, next, now }: RelicGifts): AttrPair[] {
  const share = next && maxExp ? exp / maxExp : 0;
  return now.map(({ type, value }) => {
    const then = next?.find((attr) => attr.type === type)?.value ?? value;
    return { type, value: Math.round(value + (then - value) * share) };
  });
}

export const relicAttrs = (relic: Pick<Grown, 'exp'>, gifts: RelicGifts): AttrPair[] =>
  addAttrs(levelAttrs(relic, gifts), gifts.emblem, true);

/** All relics strengthen all heroes, and one that is fused into another does so again. */
export function sumOfRelics(relics: readonly Grown[], giftsOf: (relic: Grown) => RelicGifts): AttrPair[] {
  const active = relics.filter(({ task }) => task === ACTIVE);
  const fused = active.flatMap(({ fusionindex }) => active.find(({ index }) => index === fusionindex) ?? []);
  return [...active, ...fused].reduce<AttrPair[]>(
    (sum, relic) => addAttrs(sum, relicAttrs(relic, giftsOf(relic)), true),
    [],
  );
}

/** The highest one, the first among equals; 0 without any. */
export function strongestOf(relics: readonly Grown[]): number {
  const active = relics.filter(({ task }) => task === ACTIVE);
  return active.toSorted((a, b) => b.lev - a.lev || a.index - b.index)[0]?.index ?? 0;
}
