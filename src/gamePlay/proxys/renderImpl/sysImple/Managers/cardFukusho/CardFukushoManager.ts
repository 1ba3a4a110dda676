/*
 * Shows the hero page with four seats and the sum of what the deputies give, and supplies those
 * gains to the rest of the game. initManager hands CardTool the functions that work them out, so
 * that other code can ask without knowing about deputies. On the page renderCard passes the hero
 * to the seats, and a tap on a seat goes through _open to the dialog of CardFukushoGrid.
 */
import type { Card } from '#game';
import { AttrTipJiBan, AttrType, CardTool, HeroPage, IntroPanel, OpenGridTpl, SysRef } from '#game';
import { fujiangUI } from '#views';
import { CardFukushoTips } from './CardFukushoTips';
import { CardJiBanPreview } from './CardJiBanPreview';
import { hasCandidate } from './candidates';
import { bondOf, deputiesOf, gainsOfHero, gainsOfShown } from './deputyGains';

const RULES = 1121; // 1. 为主将安排副将，副将的星级和战力会为主将提供加成。 2. 副将的星级不能高…

const places = (): readonly OpenGridTpl[] => OpenGridTpl.queryAllGrid(OpenGridTpl.TYPE.fukusho);

/** The page of those who back a hero. */
export class CardFukushoManager extends HeroPage<fujiangUI> {
  constructor() {
    super(fujiangUI, {
      tag: 'node5',
      label: '副将',
      dot: 227,
      box: 'boxFukusho',
      ground: 'ui/yingxiong/heroDeputies.webp',
    });
  }

  protected override initManager(): void {
    CardTool.bindBounsAttrByID((onlyId) => {
      const card = CardTool.getCard(onlyId);
      return card ? gainsOfHero(card) : [];
    });
    CardTool.bindBounsAttr(gainsOfShown);
    // Given siscards win, and are built as new cards from their ids; otherwise the deputies of the
    // player's own card count. With neither there is no bonus.
    CardTool.bindBonusCP(({ cardonlyid, siscards }) => {
      const card = CardTool.getCard(cardonlyid);
      const forms = siscards
        ? siscards.map(({ cardid }) => CardTool.getNewCard(cardid))
        : card
          ? deputiesOf(card).map(({ deputy }) => deputy)
          : [];
      // A deputy whose form lends no skill drops out of the list.
      return forms.flatMap(({ Tpl }) => bondOf(Tpl) ?? []);
    });
    this.followOpen({ updateCardState: this.refresh, formatrefresh: this.refresh });
  }

  protected override closedBy(card: Card): string {
    // The place that opens earliest decides: with places at 5, 7 and 9 stars the page opens at 5.
    const star = Math.min(...places().map((place) => place.star));
    return card.Star >= star ? '' : CardTool.starWords(star);
  }

  /** An open place is empty, and somebody is free to take it. */
  override checkTip(card: Card): boolean {
    // Index counts from 0, just like the position in places(), so the two can be compared.
    const taken = new Set(card.sisCards.map(({ Index }) => Index));
    return places().some(
      (place, i) => !taken.has(i) && !OpenGridTpl.isTipByLimited(card, place).lock && hasCandidate(card, i),
    );
  }

  protected override initPanel(): void {
    const { _ui } = this;
    [_ui.box0, _ui.box1, _ui.box2, _ui.box3].forEach((seat, i) => {
      seat.on('click', this, () => this._open(i));
    });
    _ui.btnRoutte.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnAttr.on('click', this, () => {
      const { card } = this;
      if (card) AttrTipJiBan.getMe().open({ attr: gainsOfHero(card), card });
    });
    _ui.btnRecomm.on('click', this, () => CardJiBanPreview.getMe().openMe());
    _ui.btnShop.on('click', this, () => this.card && CardFukushoTips.getMe().showPanel(this.card));
  }

  protected renderCard(card: Card): void {
    const { _ui } = this;
    [_ui.box0, _ui.box1, _ui.box2, _ui.box3].forEach((seat, i) => {
      seat.dataSource = { pos: i + 1, _card: card };
    });
    // The page lists base attributes alone; the tip behind btnAttr gets all of them.
    const attrs = gainsOfHero(card).filter(({ type }) => AttrType.BASE_ATTRS.includes(type));
    _ui.listAttrs.array = attrs;
    _ui.labNone.visible = !attrs.length;
  }

  private _open(place: number): void {
    const { card } = this;
    const row = places()[place];
    // The third argument is set on a tap but not in checkTip, which merely asks. A locked place
    // stops here, before anything about deputies is asked.
    if (!card || !row || OpenGridTpl.isTipByLimited(card, row, true).lock) return;
    // A deputy hears whom it serves, and can be set free.
    if (!SysRef.cardFukushoGrid.isSISCard(card.OnlyID, true)) SysRef.cardFukushoGrid.showPlace(card, place + 1);
  }
}
