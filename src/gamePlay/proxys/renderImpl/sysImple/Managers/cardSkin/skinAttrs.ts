import type { AttrEntry } from '#game';
import { AttrType } from '#game';
import { CardFeatureTpl } from './CardFeatureTpl';
import { FeatureCollectTpl } from './FeatureCollectTpl';
import { FeatureUpTpl } from './FeatureUpTpl';

/** What somebody has of skins. */
export interface SkinState {
  /** By skin: the second at which it ends, or 0 for one that stays. */
  readonly owned: ReadonlyMap<number, number>;
  /** By skin. */
  readonly levels: ReadonlyMap<number, number>;
}

const isLasting = (end: number, now: number): boolean => end === 0 || end > now;

/** How large the collection is: skins and their levels. */
export const sizeOf = ({ levels, owned }: SkinState): number =>
  [...levels.values()].reduce((sum, level) => sum + level, owned.size);

/** What a skin gives its hero at a level. */
export const attrsAt = ({ attrs, id }: CardFeatureTpl, level: number): AttrEntry[] =>
  AttrType.combineAttrs([], [...attrs, ...(FeatureUpTpl.of(id, level)?.attr ?? [])]);

/** What a hero has of them: its own skins, worn or not, and what the collection gives to all. */
export function skinAttrs(sign: number, state: SkinState, now: number): AttrEntry[] {
  const own = [...state.owned].flatMap(([id, end]) => {
    const skin = CardFeatureTpl.queryByID(id);
    return skin?.sign === sign && isLasting(end, now) ? attrsAt(skin, state.levels.get(id) ?? 0) : [];
  });
  return AttrType.combineAttrs([], [...own, ...(FeatureCollectTpl.reachedBy(sizeOf(state))?.attr ?? [])]);
}
