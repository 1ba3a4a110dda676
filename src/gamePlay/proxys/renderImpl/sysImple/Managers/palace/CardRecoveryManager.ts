/*
 * Lets the player pick a hero, shows what taking back its stars returns and costs, and sends it on
 * to the confirmation. Picking stores the hero's id and clears the old returns; the server's
 * preview then fills them, and the page is drawn again. The same handler takes the result of the
 * recovery, shows what was gained and clears the choice. Free recoveries come from a daily count
 * of the server, and a table row for each star sets the price.
 */
import type { Card, ItemRecord, OperResult } from '#game';
import {
  CardCmd,
  CardTool,
  GamePlayTpl,
  GetWayTip,
  IntroPanel,
  ItemGetPanel,
  ItemTool,
  ItemTpl,
  ManagerBase,
  QueryTools,
  SendMsgTools,
  StrTools,
  SysRef,
  showFallBack,
  Texts,
  TplTable,
  tellShort,
} from '#game';
import { yingxiongshendianzi3UI } from '#views';
import { CardRecoveryBag } from './CardRecoveryBag';
import { CardRecoveryConfirm } from './CardRecoveryConfirm';
import { CardRecoveryTpl } from './CardRecoveryTpl';

const STAR = 348; // 英雄归元要求的星级
const LEVEL = 349; // 英雄归元要求的等级
const COST_ITEM = 353; // 英雄归元用的道具
const NO_HERO = 731; // 请先选择一位英雄
const FREE_TIMES = 2547; // 免费&0&次
const RULES = 1046; // 1. 英雄还原后退回五星，人不会离开，养成花掉的材料全部返还，升星花掉的返还大半…
const PREVIEW = '3.233';
const HERO_CARD = 7;
const ALWAYS_PAID = -1;

/** The palace's page where a hero goes back to its first form, and what its stars have cost comes back. */
export class CardRecoveryManager extends ManagerBase<yingxiongshendianzi3UI> {
  static override readonly FUN_ID = 69;
  /** The chosen hero's id. */
  private _chosen = 0;
  private _items: readonly ItemRecord[] = [];
  private _freeToday = 0;

  constructor() {
    super(yingxiongshendianzi3UI);
  }

  protected override initManager(): void {
    this.follow({
      '2.6': this._told,
      '3.57': ({ dayfreerollback }) => {
        // Stored even while the page is closed, so that the next opening shows the right number;
        // drawing needs an open page.
        this._freeToday = dayfreerollback;
        if (this.isOpen) this.renderPanel();
      },
    });
    this.followOpen({
      bagRefresh: this.renderPanel,
      updateCardState: this.renderPanel,
      itemCmdUpdateBagItem: this._showHeld,
    });
  }

  override get holdsEdits(): boolean {
    return this._card !== null;
  }

  /**
   * Looked up by id at each use, so the page works with the hero's present state.
   */
  private get _card(): Card | null {
    return CardTool.getCard(this._chosen);
  }

  /**
   * Taken from the first row of the table, or 0 when the table is empty.
   */
  getFreeDay(): number {
    return TplTable.getTbl(CardRecoveryTpl).getFlattenList()[0]?.freeDay ?? 0;
  }
  /** Free recoveries left today; -1 for a star that has none. */
  getFreeNum({ astDayNum }: CardRecoveryTpl): number {
    // The row only tells whether its star can be free; the number left is one count shared by the
    // other stars.
    return astDayNum === ALWAYS_PAID ? ALWAYS_PAID : this._freeToday;
  }
  isFreeNum(row: CardRecoveryTpl): boolean {
    return this.getFreeNum(row) !== 0;
  }

  /** Its preview is on the way. */
  refreshShowRecoveryCard(card: Card): void {
    // Returns of the hero before must go at once, or _recover could confirm the new hero with the
    // old list.
    this._chosen = card.OnlyID;
    this._items = [];
  }

  /** Recoveries of events have a mode of their own. */
  choose(mode: number, fits: (card: Card) => boolean, chosen: (card: Card) => void): void {
    CardRecoveryBag.getMe().open(mode, fits, chosen);
  }
  confirm(mode: number, card: Card, items: readonly ItemRecord[]): void {
    CardRecoveryConfirm.getMe().ask(card, items, mode);
  }

  /**
   * Without a hero, or with one whose star has no row, the page shows the empty state with the
   * required star and level and hides the costs.
   */
  renderPanel(): void {
    const { _card: card, _ui } = this;
    const row = card && CardRecoveryTpl.queryByStar(card.own.Star);
    const [star, level] = [STAR, LEVEL].map((id) => GamePlayTpl.queryValueByID(id));
    showFallBack(_ui, row ? card.own : null, star, level);
    this._showHeld();
    _ui.listItems.array = row ? this._items : [];
    if (!card || !row) {
      _ui.boxFreeTip.visible = _ui.boxCost1.visible = _ui.boxCost2.visible = false;
      return;
    }
    const isFree = this._isFree(row);
    _ui.boxFreeTip.visible = isFree;
    _ui.labFree.text = StrTools.getLocalText(FREE_TIMES, [this.getFreeNum(row)]);
    // Either the free tip or both costs are visible, never both kinds.
    _ui.boxCost2.visible = _ui.boxCost1.visible = !isFree;
    // Shows the first item of the row; a row without one falls back to the usual item with a count
    // of 0.
    _ui.boxCost2.setItem({
      type: row.needItem[0]?.dwBaseId ?? GamePlayTpl.queryValueByID(COST_ITEM),
      value: row.needItem[0]?.dwCount ?? 0,
    });
    // The cost is written as type and count with an underscore: '5_300' gives type 5 and value
    // 300.
    const [type = 0, value = 0] = row.needRes.split('_').map(Number);
    _ui.boxCost1.setItem({ type, value });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    // A hero can be picked if the table has a row for its star, the same test that the render and
    // _recover use.
    const fits = ({ own }: Card): boolean => !!CardRecoveryTpl.queryByStar(own.Star);
    const pick = (): void => CardRecoveryBag.getMe().open(0, fits, (card) => this.refreshShowRecoveryCard(card));
    for (const button of [_ui.imgNil, _ui.boxHero, _ui.btnChange]) button.on('click', this, pick);
    _ui.btnDone.on('click', this, this._recover);
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnOutput.on('click', this, () => GetWayTip.getMe().openID(GamePlayTpl.queryValueByID(COST_ITEM)));
    _ui.boxCost2.showTip = () => SysRef.itemTips.openId(GamePlayTpl.queryValueByID(COST_ITEM));
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  /**
   * Both are cleared, so the next opening starts without a hero and holdsEdits is false again.
   */
  protected override afterClose(): void {
    this._chosen = 0;
    this._items = [];
  }

  private _showHeld(): void {
    const held = QueryTools.getItemCountByID(GamePlayTpl.queryValueByID(COST_ITEM));
    this._ui.labCnt.text = StrTools.getCurrencyStr(held);
  }

  /**
   * Both 0 and the -1 of stars that are always paid mean that it costs something.
   */
  private _isFree(row: CardRecoveryTpl): boolean {
    return this.getFreeNum(row) > 0;
  }

  /**
   * The checks run in order: a hero with a row, then the price unless it is free, then the
   * returns. Only with known returns does the confirmation open; otherwise the preview is asked
   * for again and the player taps once more.
   */
  private _recover(): void {
    const { _card: card } = this;
    const row = card && CardRecoveryTpl.queryByStar(card.own.Star);
    if (!card || !row) SendMsgTools.messageLocalText(NO_HERO);
    else if (!this._isFree(row) && lackOf(row)) tellShort(lackOf(row), Texts.NOT_ENOUGH_ITEMS);
    else if (this._items.length) CardRecoveryConfirm.getMe().ask(card, this._items, 0);
    // What comes back isn't known yet.
    else this.sendRpcNotice(PREVIEW, { cardonlyid: card.OnlyID, mode: 0 });
  }

  /**
   * Results of other commands arrive here too, so each branch checks the command. Returns are
   * stored even with the page closed, but drawn only when it is open.
   */
  private _told(result: OperResult): void {
    if (result.szCmdID === PREVIEW) {
      this._items = gainsOf(result);
      if (this.isOpen) this.renderPanel();
    } else if (result.szCmdID === CardCmd.REQ_CARD_RECOVERY && result.dwRet === 0) {
      // The hero comes first in the list, made from its id and level in the two parameters; the
      // returned items follow.
      ItemGetPanel.showPanel([asHero(Number(result.nParam1), Number(result.nParam2)), ...gainsOf(result)]);
      this._chosen = 0;
      this._items = [];
      if (this.isOpen) this.renderPanel();
    }
  }
}

/** What it takes that the player hasn't enough of; 0 when there is enough of all. */
const lackOf = ({ needItem, needRes }: CardRecoveryTpl): number => {
  // Brings both kinds of cost into one list of number groups, so that a single check covers them.
  const items = needItem.map(({ dwBaseId, dwCount }) => [dwBaseId, dwCount]);
  const { enough, id = 0 } = QueryTools.isObjectEnough({ arrCost: [...items, ...StrTools.splitAsInts(needRes)] });
  return enough ? 0 : id;
};

/**
 * The level is 1 unless given, as for the heroes that gainsOf knows only by id.
 */
const asHero = (cardId: number, level = 1): ItemRecord =>
  QueryTools.readItemTemplate({ dwBaseId: CardTool.getCardItem(cardId), dwCount: 1, cardId, dwLevel: level });

/** Items with their counts beside them, heroes, and all else. Heroes and their items stand singly. */
function gainsOf({ errItems: numbers, items, operItems }: OperResult): ItemRecord[] {
  // Ids and counts belong together by position: ids A and B with numbers 2 and 5 mean two of A and
  // five of B. If A is a hero card, it becomes two records of one each, while B stays one record
  // of five. A missing number counts as 0, which leaves no record of a hero card.
  const listed = operItems.flatMap((id, i) => {
    const dwBaseId = Number(id);
    const dwCount = Number(numbers[i] ?? 0);
    const isHero = ItemTpl.queryByID(dwBaseId)?.type === HERO_CARD;
    const counts = isHero ? Array<number>(dwCount).fill(1) : [dwCount];
    return counts.map((count) => QueryTools.readItemTemplate({ dwBaseId, dwCount: count }));
  });
  // Beside items they are counts.
  const heroes = operItems.length
    ? []
    : numbers
        .map(Number)
        .filter(Boolean)
        .map((id) => asHero(id));
  // Items listed by id come first, or heroes if no ids were given, and the server's own item
  // records follow.
  return [...listed, ...heroes, ...ItemTool.srv2Client(items)];
}
