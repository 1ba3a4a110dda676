/*
 * Runs the tab where the player draws for a chosen hero. The wish, the pool and the player's
 * record come from WishTab; renderCard and renderCost show them, and a countdown tells when the
 * next free draw is due. A click goes through mouse_click to reqGet, which asks for a wish if
 * there is none, and then either sends the draw or leads to more of the item that it costs.
 */
import type { PointerInput } from '#engine';
import { localStore } from '#engine';
import type { ActFrameManager } from '#game';
import {
  CretType,
  IntroPanel,
  leadToMore,
  MyLogicData,
  QueryTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  Time,
  TimerCountMode,
  TimerServer,
  WishTab,
} from '#game';
import { dianjiang3UI } from '#views';
import { HuangZuJiangLinBagPanel } from './HuangZuJiangLinBagPanel';

const POOL = 191;
const ROUND_TIP = 529; // 全部领取后，下一轮从头数起
const NEXT_FREE = 67638244; // 后可免费敲门1次
const SHORT = 1468; // 鸣钟道具不足
const RULES = 67638243; // 1. 先选一位想请的英雄，再用鸣钟帖敲门，每天第一次免费。每次都有机会请到他。 …
const ONE = 0;
const TEN = 1;

/** The gate: the player asks for one hero, and knocks until they come. */
export class HuangZuJiangLinAct extends WishTab<dianjiang3UI> {
  protected readonly poolEntry = POOL;
  private readonly _free = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, dianjiang3UI);
    this._free.timerListener = (rest, text) => this.freeReset(rest, text);
  }

  protected get chooser(): HuangZuJiangLinBagPanel {
    return HuangZuJiangLinBagPanel.getMe();
  }
  protected get goalWords(): readonly [caption: string, tip: string] {
    // The count of resets starts at 0, so the first round is shown as 1.
    return [
      StrTools.getLocalText(Texts.ROUNDS_DRAWN, [(this._loop?.resettime ?? 0) + 1]),
      StrTools.getLocalText(ROUND_TIP),
    ];
  }
  /** Where the device remembers whom the player asked for. */
  get key(): string {
    return `${MyLogicData.roleOnlyId}huangZuJiangLin`;
  }

  protected override afterClose(): void {
    // The countdown writes into the panel, so it must not go on after closing.
    this._free.stopCount();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.btnOne) this.reqGet(ONE);
    else if (target === _ui.btnTen) this.reqGet(TEN);
  }

  override renderCard(): void {
    super.renderCard();
    const { _curInfo: wish } = this;
    // What is kept is the sign of the hero, not the id of the chosen card, and 0 when nobody is
    // chosen. The key holds the role's id, so roles on one device don't overwrite each other's
    // choice.
    localStore.setJSON(this.key, wish ? (CretType.getCardTpl(wish.itemid)?.sign ?? 0) : 0);
  }

  protected renderCost(): void {
    const { _curTpl: pool, _data: record, _ui, tipFree: isFree } = this;
    if (!pool) return;
    _ui.boxCost1.setItem({ type: pool.itemCostId, value: 1 });
    _ui.boxCost10.setItem({ type: pool.itemCostId, value: 10 });
    _ui.boxCost1.visible = !isFree;
    _ui.labFree.visible = isFree;
    // Text and countdown are cleared first, because a new countdown starts only while no draw is
    // free and time is left. The record is in seconds, the clock in milliseconds: 1000 against
    // 940000 leaves 60000, a minute.
    _ui.labNextFree.text = '';
    this._free.stopCount();
    const rest = 1000 * (record?.nextresettime ?? 0) - Time.nowMs;
    if (!isFree && rest > 0) this._free.startCount(rest);
  }

  /** How long until the next free draw. */
  freeReset(rest: number, text: string): void {
    this._ui.labNextFree.text = rest > 0 ? `${text} ${StrTools.getLocalText(NEXT_FREE)}` : '';
  }

  /** Knocks once (0) or ten times (1). */
  reqGet(kind = ONE): void {
    const { _curInfo: wish, _curTpl: pool } = this;
    if (!wish) {
      this.askForWish();
      return;
    }
    if (!pool || (!pool.itemCost && !pool.srcCost)) return;
    const { itemCostCount, itemCostId: id } = pool;
    const cnt = itemCostCount * (kind === TEN ? 10 : 1);
    const herocardid = wish.itemid;
    SysRef.summonManager.againInfo = { type: this.type, id, cnt, herocardid };
    // Only a single draw can be free. Ten need the full count in the bag: at an itemCostCount of 1
    // that is 10, even while the free one is waiting.
    const canPay = (kind === ONE && this.tipFree) || QueryTools.getItemCountByID(id) >= cnt;
    if (!canPay) {
      SendMsgTools.msgByID(SHORT);
      leadToMore(id);
    } else this.sendRpcNotice('3.62', { choukatype: this.type, counttype: kind, herocardid });
  }
}
