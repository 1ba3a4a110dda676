import type { GridItem } from '#game';
import { neighboursOf } from '#game';

const neighbours = neighboursOf<{ readonly fairyManager?: { readonly fairys: readonly GridItem[] } }>();

const levelOf = ({ gemstoneID, param1 }: GridItem): number => gemstoneID || param1 || 0;

/** The fairy artifacts of a kind that lie in the bag, those without a level first. */
export const heldArtifacts = (kind: number): readonly GridItem[] =>
  (neighbours.fairyManager?.fairys ?? [])
    .filter(({ dwBaseId }) => dwBaseId === kind)
    .sort((a, b) => levelOf(a) - levelOf(b));
