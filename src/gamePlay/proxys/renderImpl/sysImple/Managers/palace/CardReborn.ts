/*
 * Asks for confirmation before a hero is reborn and sends the request. The caller hands over the
 * hero and the reward, which are stored before the window opens. Each render reads today's count,
 * the limit and the price afresh and locks the button when no rebirth is left. Confirming checks
 * the currency, forgets the hero, sends and closes.
 */
import type { Card, ItemRecord } from '#game';
import { GamePlayTpl, ManagerBase, MyLogicData, StrTools, SysRef, showReturns, UIStage, WealthType } from '#game';
import { yingxiongchongshengUI } from '#views';

interface Rebirth {
  readonly card: Card;
  /** What the server will give. */
  readonly reward: readonly ItemRecord[];
}

const TIMES_A_DAY = 337; // 英雄每日重生次数
const COSTS_FROM = 338; // 英雄多少级起重生要花鸣玉
const PRICE = 339; // 英雄重生一次的鸣玉
const TIMES = 2549; // 今日还可重生：&1&/&2&
const NONE_LEFT = 'fa5050';
const SOME_LEFT = '242424';

/** Asks before a hero begins anew: what that gives back, what it costs, and how often it still goes today. */
export class CardReborn extends ManagerBase<yingxiongchongshengUI> {
  private _card: Card | null = null;
  private _reward: readonly ItemRecord[] = [];
  /** Rebirths today. */
  private _finValue = 0;

  constructor() {
    super(yingxiongchongshengUI);
  }

  static get instance(): CardReborn {
    return CardReborn.getMe();
  }

  open({ card, reward }: Rebirth): void {
    this._card = card;
    this._reward = reward;
    this.openMe();
  }

  /**
   * Without a hero there is nothing to ask, so the window stays shut until open has stored one.
   */
  override beforeOpen(): boolean {
    return this._card !== null;
  }

  /**
   * The count is kept up to date even without a render; an open window is also redrawn.
   */
  protected override initManager(): void {
    this.follow({ vstreborntimes: ({ finalValue }) => (this._finValue = Number(finalValue)) });
    this.followOpen({ vstreborntimes: this._render });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnDone.on('click', this, this._bear);
    _ui.boxCost.on('click', this, () => SysRef.itemTips.openId(WealthType.getCurrencyID(WealthType.YB)));
  }

  protected override afterOpen(): void {
    this._render();
  }

  /**
   * Below the level set in the table a rebirth is free. At exactly that level it already costs the
   * full price.
   */
  private get _price(): number {
    const isFree = (this._card?.Level ?? 0) < GamePlayTpl.queryValueByID(COSTS_FROM);
    return isFree ? 0 : GamePlayTpl.queryValueByID(PRICE);
  }

  private _render(): void {
    this._finValue = MyLogicData.data.wealth.getNumByType(WealthType.REBORN_TIMES);
    const { _finValue: done, _ui } = this;
    const most = GamePlayTpl.queryValueByID(TIMES_A_DAY);
    _ui.labCost.text = `${this._price}`;
    // With a limit of 3 and 2 done, the text gets 1 and 3 in the normal colour. The lower bound of
    // 0 keeps a count above the limit from showing a negative rest.
    const times = [done >= most ? NONE_LEFT : SOME_LEFT, Math.max(0, most - done), most];
    _ui.htmlDesc.innerHTML = StrTools.formatHTML(StrTools.getLocalText(TIMES, times));
    _ui.btnDone.disabled = done >= most;
    showReturns(_ui, this._reward);
  }

  /**
   * The price depends on the hero's level, so it must be checked before the hero is forgotten. If
   * the currency falls short, the hero stays and the player can try again.
   */
  private _bear(): void {
    if (MyLogicData.isNotEnough([{ dwBaseId: WealthType.YB, dwCount: this._price }], true)) return;
    const { _card: card } = this;
    // A second tap finds no hero.
    this._card = null;
    if (card) this.sendRpcNotice('3.129', { cardonlyid: card.OnlyID, operate: 1 });
    this.closeMe();
  }
}
