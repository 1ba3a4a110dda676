import { heroOf } from '#game';
import type { stBaseItemInfo } from '#netData';

/** A hero of a rival: the template and the level. */
export const cardOfEntry = ({ itemcount, itemid }: stBaseItemInfo) => heroOf(itemid, Number(itemcount));
