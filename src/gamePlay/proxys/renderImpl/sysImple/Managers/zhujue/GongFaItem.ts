import { TierBox } from '#game';
import type { GongFaEntry } from './Techniques';

/** A tier of techniques. */
export class GongFaItem extends TierBox<GongFaEntry> {}
