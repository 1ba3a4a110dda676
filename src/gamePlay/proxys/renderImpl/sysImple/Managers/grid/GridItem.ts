import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import type { ShownCard } from '../card/cardBase/CardTool';

/** What a cell reads of an item besides its rows; each feature sets its own. */
interface Marked {
  /** A hero in the item's place: the hero itself, or its id and level. */
  card?: ShownCard;
  readonly cardId?: number;
  readonly cardLev?: number;
  /** The hero that a hero's item holds. */
  readonly cardInfo?: { readonly lev: number };
  /** Of an item that stands in for any hero of a camp. */
  readonly camp?: number;
  /** Levels of exotic treasures, and of other things that are improved. */
  readonly jewIntens?: number;
  readonly dwGrade?: number;
  /** The gem is shown elsewhere, and so are the stars. */
  readonly gemgrid?: unknown;
  readonly comEquipStar?: unknown;
  /** Its tip only tells. */
  readonly onlyClose?: boolean;
  /** Rows of runes and gems. */
  readonly tpl?: { readonly star?: number; readonly lev?: number } | null;
  /** Lists of gems wrap them. */
  readonly data?: { readonly tpl?: Marked['tpl']; readonly baseInfo?: ItemRecord['baseInfo'] } | null;
  /** The level of a fate charm. */
  readonly fateLev?: number;
  /** Stars of a badge. */
  starVal?: number;
  /** All antiques of another player's hero that has this one. */
  readonly extra?: readonly { readonly baseid: number }[];
  readonly blockQBg?: boolean;
  readonly blockQEff?: boolean;
}

export type GridItem = ItemRecord & Marked;
/** What owners may give. The rows are read when they are missing. */
export type GridEntry = ItemEntry & Partial<Omit<GridItem, keyof ItemEntry>>;
