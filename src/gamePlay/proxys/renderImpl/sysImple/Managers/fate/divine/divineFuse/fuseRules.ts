import type { Charm } from '../../Charm';
import { TOP_LEVEL } from '../../Charm';
import type { FuseTpl } from './FuseTpl';

type Recipe = Pick<FuseTpl, 'fateID_1' | 'fateID_2' | 'fuseID' | 'id'>;
type Pick1 = Pick<Charm, 'baseId' | 'level'>;

/** What can go in first: of a kind that some recipe takes, and at the top level. */
export const candidatesFor = <C extends Pick1>(recipes: readonly Recipe[], owned: readonly C[]): C[] => {
  const kinds = new Set(recipes.flatMap(({ fateID_1, fateID_2 }) => [fateID_1, fateID_2]));
  return owned.filter(({ baseId, level }) => kinds.has(baseId) && level >= TOP_LEVEL);
};

/** What goes with a charm, whatever its level. */
export const partnersFor = <C extends Pick1>(recipes: readonly Recipe[], kind: number, owned: readonly C[]): C[] => {
  const kinds = new Set(
    recipes.flatMap(({ fateID_1, fateID_2 }) => [
      ...(fateID_1 === kind ? [fateID_2] : []),
      ...(fateID_2 === kind ? [fateID_1] : []),
    ]),
  );
  return owned.filter(({ baseId }) => kinds.has(baseId));
};

/** The recipe for two charms, and these in its order. */
export function recipeFor<R extends Recipe, C extends Pick1>(
  recipes: readonly R[],
  [a, b]: readonly [C, C],
): { readonly recipe: R; readonly charms: readonly [C, C] } | null {
  for (const charms of [
    [a, b],
    [b, a],
  ] as const) {
    const recipe = recipes.find(
      ({ fateID_1, fateID_2 }) => fateID_1 === charms[0].baseId && fateID_2 === charms[1].baseId,
    );
    if (recipe) return { recipe, charms };
  }
  return null;
}

/** One of the kinds at the top, and any of the other. */
export const isMakeable = ({ fateID_1, fateID_2 }: Recipe, owned: readonly Pick1[]): boolean => {
  const has = (kind: number, level = 0): boolean =>
    owned.some((charm) => charm.baseId === kind && charm.level >= level);
  return (has(fateID_1, TOP_LEVEL) && has(fateID_2)) || (has(fateID_2, TOP_LEVEL) && has(fateID_1));
};
