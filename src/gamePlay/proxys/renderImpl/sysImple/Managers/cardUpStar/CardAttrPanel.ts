import type { AnyCard, AttrPair } from '#game';
import { AttrType, CardTpl, GamePlayTpl, StrTools, TipsBase } from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { yingxiongxinxi5UI } from '#views';

interface Shown {
  /** Any attributes. Without them those of the hero show. */
  readonly attr?: readonly AttrPair[] | null;
  readonly card?: AnyCard | null;
  /** With those that the altar gives the hero. */
  readonly confer?: boolean;
  /** They are of a divine weapon. */
  readonly shenbing?: boolean;
}

/** The star from which heroes may enter the altar. */
const CONFER_STAR = 609; // 英雄多少星起显示封神属性
const RANK = 62530000; // &0&阶
const MOST_ROWS = 14;

const isBase = ({ type }: AttrPair): boolean => AttrType.BASE_ATTRS.includes(type);

/** All attributes of a hero, or any others, with their combat power. */
export class CardAttrPanel extends TipsBase<yingxiongxinxi5UI, Shown> {
  constructor() {
    super(yingxiongxinxi5UI);
  }

  protected override renderInfo(): void {
    const { attr, card, confer = false, shenbing = false } = this._info;
    const { _ui } = this;
    const hero = attr?.length ? null : card;
    const attrs = hero ? hero.AttrFull : (attr ?? []);
    const power = hero ? hero.Cp : attrs.reduce((sum, { type, value }) => sum + AttrType.toCP(type, value), 0);
    _ui.labCP.text = groupDigits(power);
    _ui.boxIsCard.visible = !!hero;
    if (hero) {
      _ui.labLv.text = `${hero.Level}`;
      _ui.lanJieJi.text = StrTools.getLocalText(RANK, [hero.Insqua]);
    }
    const others = attrs.filter((pair) => !isBase(pair) && pair.value !== 0);
    _ui.listBaseAttr.array = AttrType.getRoundAttrs(attrs.filter(isBase));
    _ui.listAttr.array = AttrType.filterAttrName(AttrType.getRoundAttrs(others));
    _ui.boxBase.visible = _ui.listBaseAttr.array.length > 0;
    _ui.boxOther.visible = _ui.listAttr.array.length > 0;
    const isConferred = confer && !!card && card.Star >= GamePlayTpl.queryValueByID(CONFER_STAR);
    _ui.boxConfer.visible = isConferred;
    _ui.listConfer.array = isConferred ? AttrType.splitAsPair(CardTpl.queryByID(card.CardID)?.conferAttr) : [];
    _ui.labShenbing.visible = shenbing;
    this.fit(_ui.listBaseAttr);
    this.fit(_ui.listAttr, MOST_ROWS);
    this.fit(_ui.listConfer);
  }
}
