/*
 * Repeats the last draw from what summonManager keeps in againInfo, with one entry for the button
 * below the cards and one for the list of items. Both send the request at once when the needed
 * items are held; otherwise, depending on the pool, they report what is short or hand over to
 * tipCost. Missing fields fall back to one draw from the INTEGRAL pool.
 */
import {
  CoinType,
  ItemGetPanel,
  leadToMore,
  MyLogicData,
  QueryTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  tellShort,
} from '#game';
import { InterGralPanel } from './InterGralPanel';
import { neighbours } from './neighbours';
import { SummonCmd } from './SummonCmd';
import { SummonType } from './SummonType';

const { ADVANCE, BASE, FRIENDSHIP, HUANGZUJIANGLIN, INTEGRAL, OPTION_SUMMON } = SummonType;
const TEN = 10;

const ask = (body: {
  readonly choukatype: number;
  readonly counttype: number;
  readonly herocardid?: number;
  readonly autosacrifice?: boolean;
}): void => SysRef.sendRpcNotice(SummonCmd.REQ_SUM, body);

/**
 * An id of 0 means that no item pays, so it never counts as held, even for a count of 0.
 */
const holds = (id: number, count: number): boolean => id > 0 && QueryTools.getItemCountByID(id) >= count;

/** The button below the cards: draws as the last time, in whatever feature that was. */
export function drawAgain(): void {
  const { summonManager } = SysRef;
  const { againInfo } = summonManager;
  const { cardTable: table, cnt = 1, herocardid = 0, id = 0, type = INTEGRAL } = againInfo;
  // A card table goes before any pool: it makes the draw itself, or the card panel closes if the
  // table is no longer open.
  if (table) {
    if (table.isOpen) table.reqSummon(cnt === TEN ? 1 : 0);
    else SysRef.cardAniPanel.closeMe();
    return;
  }
  const counttype = cnt === 1 ? 0 : 1;
  const autosacrifice = SysRef.roleInfoManager.AutoSaf;
  switch (type) {
    case ADVANCE:
      if (holds(id, cnt)) ask({ choukatype: type, counttype, autosacrifice });
      else summonManager.tipCost(againInfo, '', autosacrifice);
      return;
    case OPTION_SUMMON: {
      // These purchases are limited. With 4 left, a ten-draw is refused with the second message;
      // with 0 left, the first one shows.
      const left = neighbours.optionSummon?.YBTimes ?? 0;
      if (holds(id, cnt)) ask({ choukatype: type, counttype, herocardid, autosacrifice });
      else if (!left) SendMsgTools.messageLocalText(2437 /* 今日鸣玉鸣钟次数已用完 */);
      else if (left < cnt) SendMsgTools.messageLocalText(2438 /* 剩余次数不足&0&次 */, [cnt]);
      else summonManager.tipCost(againInfo, StrTools.getLocalText(924 /* 心愿鸣钟 */), autosacrifice);
      return;
    }
    case HUANGZUJIANGLIN:
      if (holds(id, cnt)) ask({ choukatype: type, counttype, herocardid, autosacrifice });
      else {
        SendMsgTools.msgByID(1468 /* 鸣钟道具不足 */);
        leadToMore(id);
      }
      return;
    default:
      // Other pools send the request without looking at the cost here.
      ask({ choukatype: type, counttype, autosacrifice });
  }
}

/** The same from the list of items. It must close before anything is asked. */
export function drawAgainFromList(closeReveal: () => void): void {
  const { summonManager } = SysRef;
  const { againInfo } = summonManager;
  const { cnt = 1, herocardid = 0, id = 0, itemid = 0, price = 0, srcType = 0, type = INTEGRAL } = againInfo;
  // A stored counttype wins, even when it is 0; only a missing one is worked out from the count.
  const kind = againInfo.counttype ?? (cnt === TEN ? 1 : 0);
  const autosacrifice = summonManager.autoMelt;
  const setting = SysRef.roleInfoManager.AutoSaf;
  const coins = srcType ? CoinType.getCoinNum(srcType) : 0;
  if (type === INTEGRAL) {
    InterGralPanel.getMe().checkSummon();
    closeReveal();
  } else if (type === FRIENDSHIP) {
    if (!MyLogicData.isNotEnough([{ id: srcType, count: price }], 2432 /* 情谊不足 */))
      ask({ autosacrifice, choukatype: type, counttype: kind, herocardid: itemid });
  } else if (holds(id, cnt)) {
    const isOwn = type === BASE || type === ADVANCE;
    // BASE and ADVANCE send just the stored hero, which may be 0. Other pools fall back to itemid
    // and then to the paying item, so with both at 0 and an id of 500 they send 500.
    const chosen = isOwn ? herocardid : herocardid || itemid || id;
    const counttype = isOwn ? Number(cnt !== 1) : kind;
    // Outside BASE and ADVANCE the player's general setting also turns autosacrifice on.
    ask({ autosacrifice: autosacrifice || (!isOwn && setting), choukatype: type, counttype, herocardid: chosen });
  } else {
    ItemGetPanel.getMe().closeMe();
    // Without a currency only the item can be short. With one, 50 coins against a price of 100 is
    // reported as short, while 100 or more leads to tipCost.
    if (!srcType) tellShort(id, Texts.NOT_ENOUGH_ITEMS);
    else if (coins < price) tellShort(id || srcType, 2431 /* 鸣钟道具不足 */);
    else summonManager.tipCost(againInfo, poolOf(type, herocardid), setting);
  }
}

function poolOf(type: number, herocardid: number): string {
  if (type === SummonType.RARE) return StrTools.getLocalText(747 /* 重复的英雄会自动转为碎片 */);
  return type !== BASE && type !== ADVANCE && herocardid ? StrTools.getLocalText(924 /* 心愿鸣钟 */) : '';
}
