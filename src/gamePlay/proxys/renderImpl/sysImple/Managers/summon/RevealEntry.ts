import { host } from '#engine';
import { CardTpl, HERO_EXPERIENCE, ItemTpl } from '#game';
import type { Int64 } from '#netData';
import { isSupreme } from './isSupreme';

/** What a draw answered: the items, and as many amounts. */
export interface DrawResult {
  readonly item?: readonly Int64[];
  /** Taken first. */
  readonly errItems?: readonly Int64[];
  readonly operItems?: readonly Int64[];
}

/** Something that was drawn. */
export interface RevealEntry {
  readonly id: number;
  readonly dwBaseId: number;
  readonly dwCount: number;
  readonly tpl: ItemTpl;
  /** Null for what is no hero. */
  readonly hero: CardTpl | null;
  readonly isSupreme: boolean;
}

/** From this quality on heroes appear alone, and the bell announces them. */
export const SHOW_QUA = 1;

/** Without the experience that comes with each draw; what no table knows is told, and left out. */
export function readResult({ errItems, item = [], operItems = [] }: DrawResult): RevealEntry[] {
  return (errItems ?? item).flatMap((value, i) => {
    const id = Number(value);
    if (id === HERO_EXPERIENCE) return [];
    const tpl = ItemTpl.queryByID(id);
    if (!tpl) {
      host.alert(`物品表中没找到 --> ${id}`);
      return [];
    }
    const hero = tpl.cardID ? CardTpl.queryByID(tpl.cardID) : null;
    if (tpl.cardID && !hero) host.alert(`未找到伙伴,id—>${tpl.cardID}`);
    return [{ id, dwBaseId: id, dwCount: Number(operItems[i] ?? 0), tpl, hero, isSupreme: isSupreme(id) }];
  });
}

/** Whether it appears alone, as high as the screen. */
export const isGrand = ({ hero, tpl }: RevealEntry): boolean => !!hero && !tpl.isPatch && tpl.quality >= SHOW_QUA;
