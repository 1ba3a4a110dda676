/*
 * Finds the first thing that keeps a hero from a use and, on request, tells the player about it.
 * Both exported functions turn their arguments into a list of codes, and `checkDuties` walks the
 * ordered table `checks` with it. The answer comes back at once as a code, while whatever the
 * player confirms in a dialog runs later, so a caller has to ask again afterwards. Features are
 * reached through `neighbours`, and one that isn't there yet counts as no obstacle.
 */
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { CardFormatType } from '../../cardFormat/CardFormatType';
import { MessageBox } from '../../messageBox/MessageBox';
import type { AnyCard } from './Card';
import type { DutyCode, HeroUse } from './heroUses';
import { Duty, heroUses } from './heroUses';
import { neighbours } from './neighbours';

interface Asked {
  /** Tells the player, and offers what clears the way. */
  readonly tip?: boolean;
  /**
   * Reaches only the question about star tasks; confirming any other dialog clears the obstacle
   * but doesn't go on with the use.
   */
  readonly onConfirm?: (() => void) | null;
}
interface Check {
  readonly code: DutyCode;
  /**
   * With `tip` this may itself show something, so it must not run for a code that the use doesn't
   * list.
   */
  holds(card: AnyCard, tip: boolean): boolean;
  tell?(card: AnyCard, onConfirm?: (() => void) | null): void;
}

const UNLOCK = 1;
const TAKE_OUT_OF_BUILDING = 4;

const ask = (text: number, sure: () => void, params?: readonly (string | number)[]): void =>
  MessageBox.showMsg(StrTools.getLocalText(text, params), sure);

const askForPet = ({ Name, OnlyID }: AnyCard): void => {
  const pet = neighbours.pet?.getPetByCard(OnlyID);
  if (pet)
    ask(
      204 /* &0&佩戴着灵宠，是否先卸下？ */,
      () => SysRef.sendRpcNotice('13.69', { ntype: pet.sign, cardonlyid: pet.cardOnlyid }),
      [Name],
    );
};
/**
 * Serves both IN_CRYSTAL and LENT, as both end with the same release.
 */
const askForCrystal = ({ Name, OnlyID }: AnyCard): void =>
  ask(1096 /* &0&正在共鸣水晶中共鸣，是否先取下？ */, () => neighbours.levState?.release(OnlyID), [Name]);
const isExchanged = ({ OnlyID }: AnyCard): boolean => neighbours.yyTransAct?.isAdded(OnlyID) ?? false;
const buildingOf = ({ OnlyID }: AnyCard) => neighbours.homeland?.getallBuildingInfoByOnlyId?.(OnlyID) ?? null;

/** Checks that `ignore` of `disOper` adds, and those that it leaves out. */
const more: readonly number[] = [Duty.BROKEN_THROUGH, Duty.HAS_TASKS];
/**
 * Keys are values of `ignore`, not always codes: 4 leaves out code -4, and with it both checks
 * that carry it.
 */
const ignorable: Readonly<Record<number, number>> = {
  [Duty.IN_TEAM]: Duty.IN_TEAM,
  [Duty.LOCKED]: Duty.LOCKED,
  [Duty.IN_CRYSTAL]: Duty.IN_CRYSTAL,
  4: Duty.EXCHANGED,
};

/** The first that holds decides. Those without `tell` speak to the player themselves. */
const checks: readonly Check[] = [
  {
    code: Duty.IN_TEAM,
    holds: ({ OnlyID }) => neighbours.cardFormatManager?.isInTeam(OnlyID) ?? false,
    tell: ({ Name, OnlyID: cardonlyid }) => {
      const [type] = neighbours.cardFormatManager?.getFmtsByID(cardonlyid) ?? [];
      // Compared with undefined because 0 is a line-up type too. Only the first line-up is named,
      // and without one nothing is asked, though the code is still returned.
      if (type !== undefined)
        ask(1090 /* &1&正在&0&中上阵，是否先下阵？ */, () => SysRef.sendRpcNotice('7.8', { cardonlyid }), [
          CardFormatType.getFmtName(type),
          Name,
        ]);
    },
  },
  {
    code: Duty.LOCKED,
    holds: ({ locked }) => locked,
    tell: ({ Name, OnlyID: param1 }) =>
      ask(1094 /* &0&已锁定，是否解锁？ */, () => SysRef.sendRpcNotice('3.122', { opttype: UNLOCK, param1 }), [Name]),
  },
  {
    code: Duty.EXCHANGED,
    holds: isExchanged,
    tell: ({ Name }) => SendMsgTools.messageLocalText(1070 /* &0&正在参与阴阳转换，请先决定去留 */, [Name]),
  },
  {
    code: Duty.EXCHANGED,
    // Shares its code with the check above but has its own words, so a use that lists EXCHANGED is
    // stopped by either.
    holds: ({ OnlyID }) => neighbours.wishExchange?.isAdded(OnlyID) ?? false,
    tell: ({ Name }) => SendMsgTools.message(`${Name}正在换缘，请先决定去留`),
  },
  { code: Duty.DEPUTY, holds: ({ OnlyID }, tip) => neighbours.cardFukushoGrid?.isSISCard(OnlyID, tip) ?? false },
  {
    code: Duty.HAS_DEPUTIES,
    holds: ({ OnlyID }, tip) => neighbours.cardFukushoGrid?.canHasSisCard(OnlyID, tip) ?? false,
  },
  { code: Duty.IN_ALTAR, holds: (card, tip) => neighbours.conferGodManager?.isUnSet(card, tip) === false },
  { code: Duty.HAS_PET, holds: ({ OnlyID }) => !!neighbours.pet?.getPetByCard(OnlyID), tell: askForPet },
  {
    code: Duty.BROKEN_THROUGH,
    holds: ({ Data }) => (Data.breakskills ?? []).some(({ itemcount }) => Number(itemcount) !== 0),
    // Asks nothing first: the panel for the reset opens together with the message.
    tell: (card) => {
      neighbours.breakCardSkill?.open({ card });
      SendMsgTools.messageLocalText(1095 /* 请先重置&0&的技能突破 */, [card.Name]);
    },
  },
  {
    code: Duty.IN_CRYSTAL,
    holds: ({ OnlyID }) => neighbours.levState?.checkIsState(OnlyID) ?? false,
    tell: askForCrystal,
  },
  {
    code: Duty.LINKED,
    holds: ({ linkOther }) => linkOther,
    tell: ({ Name }) => MessageBox.showMsgByStringId(1503, { sureCallBack: null, params: [Name] }),
  },
  { code: Duty.LENT, holds: ({ Data }) => !!Data.own, tell: askForCrystal },
  {
    code: Duty.AT_HOME,
    holds: (card) => buildingOf(card) !== null,
    tell: (card) => {
      // Can't be null here, since `holds` found the building just before in the same call.
      const { buildid: building, pos: param4 } = buildingOf(card)!;
      const body = { building, operate: TAKE_OUT_OF_BUILDING, param1: card.OnlyID, param4 };
      const { name = '' } = neighbours.homeland?.queryLastBuildTplByType?.(building) ?? {};
      ask(1098 /* &1&正在&0&忙碌，是否先召回？ */, () => neighbours.homeLandSelectCard?.closeCardBuff(body), [
        name,
        card.Name,
      ]);
    },
  },
  {
    code: Duty.ON_LAND,
    holds: ({ OnlyID }) => neighbours.domainManager?.isFight(OnlyID) ?? false,
    // Confirming only opens the list of held cells; the hero stays where it is until the player
    // acts there.
    tell: ({ Name }) =>
      ask(1098 /* &1&正在&0&忙碌，是否先召回？ */, () => neighbours.domainManager?.showHeld(), [
        StrTools.getLocalText(2235 /* 领地 */),
        Name,
      ]),
  },
  {
    code: Duty.HAS_TASKS,
    // Task is a set of bits, one for each star task done, so any bit counts: 5 means the first and
    // the third.
    holds: ({ Task }) => Task !== 0,
    tell: ({ Name }, onConfirm) =>
      ask(1099 /* &0&已有星级任务进度，继续后进度不会保留，是否继续？ */, () => onConfirm?.(), [Name]),
  },
];

/** The first of these duties that the hero has; 0 when it is free of them. Heroes that nobody has always are. */
function checkDuties(card: AnyCard, duties: readonly number[], { onConfirm, tip = false }: Asked = {}): number {
  // The order of `checks` decides, not that of `duties`: for [2, 1] a locked hero in a line-up
  // gives 1. An `OnlyID` of 0 ends it before any check runs.
  const found = card.OnlyID && checks.find(({ code, holds }) => duties.includes(code) && holds(card, tip));
  if (!found) return 0;
  if (tip) found.tell?.(card, onConfirm);
  return found.code;
}

/** What keeps a hero from a use. */
export const dutyFor = (card: AnyCard, use: HeroUse, asked?: Asked): number => checkDuties(card, heroUses[use], asked);

/** The same for being spent, where `ignore` leaves out one check or adds one, and `exclusions` don't count. */
export function disOper(card: AnyCard, ignore: number, exclusions: readonly number[], asked: Asked): number {
  // With 11 or 7 that check joins the usual ones, with 2 the lock is left out, and with 0 nothing
  // changes. An added code can still be dropped by `exclusions`.
  const added = more.includes(ignore) ? [ignore] : [];
  const duties = [...heroUses.spend, ...added].filter(
    (code) => ignorable[ignore] !== code && !exclusions.includes(code),
  );
  return checkDuties(card, duties, asked);
}
