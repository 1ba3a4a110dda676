import type { CretRow, ShownHero } from '#game';
import type { Int64 } from '#netData';

/** The row of a hero; robots, monsters and presets have more in theirs. */
type ViewedRow = CretRow & {
  readonly attrs?: string;
  readonly equip?: string;
  readonly rune?: string;
  readonly superSkill?: string;
  readonly fate?: string;
  readonly cp?: number;
  readonly level?: number;
  readonly equipJewelId?: number;
};

/** A hero to look at that isn't the player's own. */
export interface ViewedHero {
  /** Not 0 for somebody's real hero: then there is a `display`. */
  readonly onlyId?: Int64;
  readonly tpl: ViewedRow;
  readonly display?: ShownHero | null;
  /** The power that is known already, in place of what its row or its things tell. */
  readonly cp?: number;
  /** Marks and entries of gear, by item id. */
  readonly markAllInfo?: object;
}
