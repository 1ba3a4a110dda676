import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { CardFormatType } from '../../cardFormat/CardFormatType';
import { MessageBox } from '../../messageBox/MessageBox';
import type { AnyCard } from './Card';
import { neighbours } from './neighbours';

/** What keeps a hero from being used up or moved. */
export const Duty = {
  NONE: 0,
  IN_TEAM: 1,
  LOCKED: 2,
  EXCHANGED: -4,
  DEPUTY: 6,
  HAS_TASKS: 7,
  HAS_DEPUTIES: 8,
  IN_ALTAR: 9,
  HAS_PET: 10,
  BROKEN_THROUGH: 11,
  IN_CRYSTAL: 12,
  LINKED: 14,
  AT_HOME: 15,
  ON_LAND: 16,
} as const;

interface Asked {
  /** Tells the player, and offers what clears the way. */
  readonly tip: boolean;
  readonly ignore: number;
  readonly onConfirm: (() => void) | null;
  readonly exclusions: readonly number[];
}
interface Check {
  readonly code: number;
  holds(card: AnyCard, tip: boolean): boolean;
  tell?(card: AnyCard, asked: Asked): void;
}

const EXCHANGED = 4;
const UNLOCK = 1;
const TAKE_OUT_OF_CRYSTAL = 4;
const TAKE_OUT_OF_BUILDING = 4;

const ask = (text: number, sure: () => void, params?: readonly (string | number)[]): void =>
  MessageBox.showMsg(StrTools.getLocalText(text, params), sure);

const askForPet = ({ OnlyID }: AnyCard): void => {
  const pet = neighbours.pet?.getPetByCard(OnlyID);
  if (pet)
    ask(204 /* 该英雄佩戴着灵宠，是否先卸下？ */, () =>
      SysRef.sendRpcNotice('13.69', { ntype: pet.sign, cardonlyid: pet.cardOnlyid }),
    );
};
const isExchanged = ({ OnlyID }: AnyCard): boolean => neighbours.yyTransAct?.isAdded(OnlyID) ?? false;
const buildingOf = ({ OnlyID }: AnyCard) => neighbours.homeland?.getallBuildingInfoByOnlyId?.(OnlyID) ?? null;

/** The first that holds decides. Those without `tell` speak to the player themselves. */
const checks: readonly Check[] = [
  {
    code: Duty.IN_TEAM,
    holds: ({ OnlyID }) => neighbours.cardFormatManager?.isInTeam(OnlyID) ?? false,
    tell: ({ OnlyID: cardonlyid }) => {
      const [type] = neighbours.cardFormatManager?.getFmtsByID(cardonlyid) ?? [];
      if (type !== undefined)
        ask(1090 /* 该英雄正在&0&中上阵，是否先下阵？ */, () => SysRef.sendRpcNotice('7.8', { cardonlyid }), [
          CardFormatType.getFmtName(type),
        ]);
    },
  },
  {
    code: Duty.LOCKED,
    holds: ({ locked }) => locked,
    tell: ({ OnlyID: param1 }) =>
      ask(1094 /* 该英雄已锁定，是否解锁？ */, () => SysRef.sendRpcNotice('3.122', { opttype: UNLOCK, param1 })),
  },
  {
    code: Duty.EXCHANGED,
    holds: isExchanged,
    tell: () => SendMsgTools.messageLocalText(1070 /* 该英雄正在参与阴阳转换 */),
  },
  {
    code: Duty.EXCHANGED,
    holds: ({ OnlyID }) => neighbours.wishExchange?.isAdded(OnlyID) ?? false,
    tell: () => SendMsgTools.message('该英雄正在换缘，请先决定去留'),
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
    tell: (card) => {
      neighbours.breakCardSkill?.open({ card });
      SendMsgTools.messageLocalText(1095 /* 请先重置该英雄的技能突破 */);
    },
  },
  {
    code: Duty.IN_CRYSTAL,
    holds: ({ OnlyID }) => neighbours.levState?.checkIsState(OnlyID) ?? false,
    tell: ({ OnlyID }) =>
      ask(1096 /* 该英雄正在共鸣水晶中共鸣，是否先取下？ */, () =>
        SysRef.sendRpcNotice('28.185', { type: TAKE_OUT_OF_CRYSTAL, params: [OnlyID] }),
      ),
  },
  {
    code: Duty.LINKED,
    holds: ({ linkOther }) => linkOther,
    tell: () => MessageBox.showMsgByStringId(1503, { sureCallBack: null }),
  },
  {
    code: Duty.AT_HOME,
    holds: (card) => buildingOf(card) !== null,
    tell: (card) => {
      const { buildid: building, pos: param4 } = buildingOf(card)!;
      const body = { building, operate: TAKE_OUT_OF_BUILDING, param1: card.OnlyID, param4 };
      const { name = '' } = neighbours.homeland?.queryLastBuildTplByType?.(building) ?? {};
      ask(1098 /* 该英雄正在&0&忙碌，是否先召回？ */, () => neighbours.homeLandSelectCard?.closeCardBuff(body), [name]);
    },
  },
  {
    code: Duty.ON_LAND,
    holds: ({ OnlyID }) => neighbours.domainManager?.isFight(OnlyID) ?? false,
    tell: () =>
      ask(1098 /* 该英雄正在&0&忙碌，是否先召回？ */, () => neighbours.domainManager?.showHeld(), [
        StrTools.getLocalText(2235 /* 领地 */),
      ]),
  },
  {
    code: Duty.HAS_TASKS,
    holds: ({ Task }) => Task !== 0,
    tell: (_, { onConfirm }) =>
      ask(1099 /* 该英雄已有星级任务进度，继续后进度不会保留，是否继续？ */, () => onConfirm?.()),
  },
];

/** Checks that are made only when `ignore` asks for them; it leaves out those of the other list. */
const extra: readonly number[] = [Duty.BROKEN_THROUGH, Duty.HAS_TASKS];
const ignorable: Readonly<Record<number, number>> = {
  [Duty.IN_TEAM]: Duty.IN_TEAM,
  [Duty.LOCKED]: Duty.LOCKED,
  [Duty.IN_CRYSTAL]: Duty.IN_CRYSTAL,
  [EXCHANGED]: Duty.EXCHANGED,
};
const excludable: readonly number[] = [Duty.HAS_DEPUTIES, Duty.HAS_PET, Duty.BROKEN_THROUGH, Duty.LINKED, Duty.ON_LAND];

/** The code of what keeps the hero busy; 0 when it is free. Heroes that nobody has always are. */
export function checkDuties(card: AnyCard, asked: Asked): number {
  if (!card.OnlyID) return Duty.NONE;
  const { exclusions, ignore, tip } = asked;
  const counts = ({ code }: Check): boolean =>
    (!extra.includes(code) || code === ignore) &&
    ignorable[ignore] !== code &&
    !(excludable.includes(code) && exclusions.includes(code));
  const found = checks.find((check) => counts(check) && check.holds(card, tip));
  if (tip) found?.tell?.(card, asked);
  return found?.code ?? Duty.NONE;
}

/** Whether a place or a pet has the hero, whatever line-ups it is in. */
export function isAtWork(card: AnyCard): boolean {
  const codes: readonly number[] = [Duty.EXCHANGED, Duty.IN_ALTAR, Duty.HAS_PET, Duty.AT_HOME, Duty.ON_LAND];
  return checks.some((check) => codes.includes(check.code) && check.holds(card, false));
}

/** Whether the hero can take a pet. */
export function checkPet(card: AnyCard, tip: boolean): boolean {
  if (!card.OnlyID) return false;
  const codes: readonly number[] = [Duty.EXCHANGED, Duty.DEPUTY, Duty.IN_ALTAR, Duty.HAS_PET];
  const found = checks.find((check) => codes.includes(check.code) && check.holds(card, tip));
  if (tip) found?.tell?.(card, { tip, ignore: 0, onConfirm: null, exclusions: [] });
  return !found;
}
