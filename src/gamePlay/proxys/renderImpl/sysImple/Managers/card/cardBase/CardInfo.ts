import type { Int64, pbDisPlayFormationSingle, stItemInfo, stSingleCardInfo } from '#netData';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import type { CardStarTpl } from '../tpl/CardStarTpl';

/** A hero as line-ups and other players show it. */
export type ShownHero = Pick<pbDisPlayFormationSingle, 'cardid' | 'cardonlyid'> &
  Partial<Omit<pbDisPlayFormationSingle, 'equips'>> & {
    /** As the server has them, or as the client makes them up. */
    readonly equips?: readonly (stItemInfo | ItemRecord)[];
    /** Its inscriptions, by cell. */
    readonly mingwen?: { readonly baseid: readonly number[] };
    /** All that it wears is in `equips`: others have their own treasure beside it. */
    readonly hasNoTreasure?: boolean;
    /** A tap opens that player's hero. */
    click?: boolean;
    /** Added to the combat power of its line-up. */
    hireScoreVal?: number;
  };

/** What the server says of a hero, and what features attach. Heroes that nobody has lack most of it. */
export interface CardInfo extends Partial<stSingleCardInfo> {
  cardid: number;
  /** Of a hero that isn't the player's own. */
  disInfo?: ShownHero;
  /** It is busy, so nothing picks it by itself. */
  fighting?: boolean;
  /** The panel that made it. */
  man?: object;
  /** The rise that it previews. */
  starTpl?: CardStarTpl;
  cardpos?: number;
  equips?: readonly Partial<stItemInfo>[];
  hireFashionId?: number;
  // As shown heroes name them.
  startask?: number;
  cardlev?: number;
  cardqualev?: number;
}

/** What modes with lasting life keep of a hero. */
export interface CardExt {
  readonly hero: CardInfo;
  hpnow?: number;
  hpMax?: number;
  hprate?: number;
  /** The player who lends it; 0 for an own hero. */
  hireOnlyId?: Int64;
  hireScoreVal?: number;
}

/** Who wears things that bring skills: an own hero or a shown one. */
export type Wearer = Omit<ShownHero, 'iscrystalslothero' | 'mingwen' | 'equips'>;
