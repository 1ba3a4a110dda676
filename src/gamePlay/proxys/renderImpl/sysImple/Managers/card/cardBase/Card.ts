import type { stSingleCardInfo } from '#netData';
import type { CardTpl } from '../CardTpl';

/** Heroes that nobody has lack the rest. */
type Info = Pick<stSingleCardInfo, 'cardid' | 'cardonlyid' | 'lev' | 'mingwen'> & Partial<stSingleCardInfo>;

/** A hero: what the server says of it, and its row. */
export class Card {
  constructor(
    readonly Data: Info,
    readonly Tpl: CardTpl,
  ) {}

  get OnlyID(): number {
    return this.Data.cardonlyid;
  }
  get CardID(): number {
    return this.Data.cardid;
  }
  get Level(): number {
    return this.Data.lev;
  }
  get Star(): number {
    return this.Tpl.star;
  }
  get Camp(): number {
    return this.Tpl.camp;
  }
  /** The inscription page it wears: 1 is the first, 0 none. */
  get graph(): number {
    return this.Data.mingwen;
  }
}
