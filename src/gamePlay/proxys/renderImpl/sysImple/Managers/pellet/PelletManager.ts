/*
 * Runs the pill page of a hero and tells the card tools what pills add and what they return.
 * initManager registers those rules and follows the server's messages, and renderCard draws the
 * page from the card's pill counts. A tap on a button for taking pills only sends a request, so
 * the numbers change when a message brings a refresh. Giving pills back goes through PelletTip,
 * which asks first.
 */
import type { Card } from '#game';
import { CardTool, CardTpl, GamePlayTpl, HeroPage, QueryTools, SendMsgTools, SysRef, tellShort } from '#game';
import { yingxiongdanyaoUI } from '#views';
import { PelletTip } from './PelletTip';
import { PelletTpl } from './PelletTpl';
import { gainsOf, pelletAttrs, totalOf } from './pellets';

const ITEM = 396; // 英雄服用的灵丹（道具）
const MANY = 10;
const RULE = '每颗提升其中一项';
const RISES = `${RULE}，升星后上限更高`;
const DONE = '各项都已服满';
/** Where the price stands beside the button that gives all back. */
const BESIDE = 102;
/** Where the price stands without that button. */
const ALONE = 252;

/** The page where heroes of many stars take pills. */
export class PelletManager extends HeroPage<yingxiongdanyaoUI> {
  constructor() {
    super(yingxiongdanyaoUI, { tag: 'node12', label: '灵丹', ground: 'ui/yingxiong/heroPills.webp' });
  }

  get itemID(): number {
    return GamePlayTpl.queryValueByID(ITEM);
  }

  protected override initManager(): void {
    // One rule finds the hero by its owned id, the other reads danyao from the data passed in;
    // both count through gainsOf.
    CardTool.bindBounsAttrByID((onlyId) => gainsOf(CardTool.getCard(onlyId)?.Pellet));
    CardTool.bindBounsAttr(({ danyao }) => gainsOf(danyao));
    // A hero without pills adds no entry, so a return has no item with a count of zero.
    CardTool.bindReturns(({ Pellet }) => {
      const dwCount = totalOf(Pellet);
      return dwCount ? [{ dwBaseId: this.itemID, dwCount }] : [];
    });
    this.follow({
      '3.143': ({ thecode }) => SendMsgTools.msgByOper('3.143', thecode),
      itemCmdUpdateBagItem: () => SysRef.sendCall('heroChanged', null),
    });
    this.followOpen({ '3.211': this.refresh, cardrefresh: this.refresh });
  }

  /**
   * An empty string means that the page is open. A hero that has lost stars but still has pills
   * keeps the page, or it could not give them back here.
   */
  protected override closedBy(card: Card): string {
    const { lowestStar } = PelletTpl;
    return card.Star >= lowestStar || totalOf(card.Pellet) > 0 ? '' : CardTool.starWords(lowestStar);
  }

  checkTipCard(card: Card | null): boolean {
    if (!card || !QueryTools.getItemCountByID(this.itemID)) return false;
    return pelletAttrs(card).some(({ max, value }) => value < max);
  }
  override checkTip(card: Card): boolean {
    return this.checkTipCard(card);
  }

  protected override initPanel(): void {
    const { btnBack, btnEat, btnEatMany } = this._ui;
    btnEat.on('click', this, () => this._eat(1));
    btnEatMany.on('click', this, () => this._eat(MANY));
    btnBack.on('click', this, () => this.card && PelletTip.getMe().open(this.card));
  }

  protected renderCard(card: Card): void {
    const { _ui } = this;
    const attrs = pelletAttrs(card);
    // This is also true for an empty list, so a hero with nothing to raise gets disabled buttons.
    const isFull = attrs.every(({ max, value }) => value >= max);
    const hasTaken = totalOf(card.Pellet) > 0;
    _ui.listAttr.array = attrs;
    _ui.ctnPill.dataSource = QueryTools.readItemTemplate({ dwBaseId: this.itemID, dwCount: 1 });
    _ui.labCnt.text = `${QueryTools.getItemCountByID(this.itemID)}`;
    const canRise = CardTpl.queryBySign(card.Sign).some(({ star }) => star > card.Star);
    _ui.labRule.text = canRise ? RISES : isFull ? DONE : RULE;
    _ui.btnEat.disabled = isFull;
    _ui.btnEatMany.disabled = isFull;
    _ui.btnBack.visible = hasTaken;
    _ui.boxCost.x = hasTaken ? BESIDE : ALONE;
  }

  /**
   * Sends at most what the bag holds: a wish for 10 with 4 held sends 4. With none held it tells
   * the player and sends nothing.
   */
  private _eat(count: number): void {
    const { card, itemID: itemid } = this;
    const held = QueryTools.getItemCountByID(itemid);
    if (!held) tellShort(itemid);
    else if (card) this.sendRpcNotice('3.142', { cardonlyid: card.OnlyID, itemid, count: Math.min(count, held) });
  }
}
