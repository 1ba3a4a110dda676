import type { Button } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { WealthType } from '#src/gamePlay/proxys/logicImpl/types/WealthType';
import { single } from '#src/kelto/framework/single';
import { RDBinder } from '../../RDBinder';
import { SysRef } from '../../SysRef';
import { ReChargeTpl } from '../economy/ReChargeTpl';
import { IntroPanel } from '../Others/IntroPanel';
import type { Obstacle } from '../Others/mayBuy';
import { isBarred } from '../Others/mayBuy';
import type { PassRow } from './PassRow';
import { isPassFull } from './PassRow';
import { neighbours, PassSources } from './passSources';
import { RewardBuyTip } from './RewardBuyTip';
import { SoldOutPoints } from './SoldOutPoints';

/** What a buy button says: the function is called on the target. */
interface TextProvider<C extends object = object> {
  readonly target: C | null;
  readonly fun: (this: C, ...args: never[]) => string;
  readonly args?: readonly unknown[];
}

/** The dots of the way to all passes. */
const ENTRANCE = [315, 1100] as const;
const BOUGHT_COLOUR = '#6f4310';
const COLOUR = '#4B2E1D';

/** The kinds of reward passes, and what differs among them. */
export class RewardType {
  static readonly DAILY_REWARD = 1;
  static readonly WAR_REWARD = 2;
  static readonly GOD_REWARD = 3;
  static readonly LIMIT = 4;
  static readonly CARD_REWARD = 5;
  static readonly CARD_REWARD1 = 6;
  static readonly LIMIT2 = 7;
  static readonly PLAYER = 8;
  static readonly OP_REWARD = 9;
  static readonly MIRROR = 10;
  static readonly TRUGA = 11;
  static readonly LIANYU = 12;
  static readonly PEACH = 13;
  static readonly WEAPONSTORE = 14;
  static readonly HUNDRED = 15;
  static readonly QUANMINKUAIZHAN = 16;
  static readonly ABYSM = 17;
  static readonly HUNDRED2 = 18;
  static readonly FASHION_REWARD = 19;
  static readonly EGG_REWARD = 20;
  static readonly WORLDBOSS_REWARD = 21;
  static readonly TIANJIGE_REWARD = 22;
  static readonly HUNDUN_REWARD = 23;
  static readonly HAUNGZU_REWARD = 24;
  static readonly EGG_REWARD_NEW = 25;
  static readonly YISHOU_REWARD = 26;
  static readonly FURUINIANSHOU = 27;
  static readonly ASTRILIGY_REWARD = 28;
  static readonly JUEWEI_REWARD_FAN = 29;
  static readonly JUEWEI_REWARD_XIAN = 30;
  static readonly JUEWEI_REWARD_SHEN = 31;

  /** The city's icon that leads to the passes. */
  static readonly ButtonID = 1;

  // --- How the player stands
  static getBackInfoNpay(kind: number): boolean {
    return single(PassSources).get(kind)?.getBackInfoNpay(kind) ?? others[kind]?.bought?.() ?? false;
  }

  static getScore(kind: number): number {
    const currency = RewardType.getWealthType(kind);
    if (currency) return MyLogicData.data.wealth.getNumByType(currency);
    return single(PassSources).get(kind)?.score ?? others[kind]?.score?.() ?? 0;
  }

  /** The currency that is the score; 0 for none. */
  static getWealthType(kind: number): number {
    return currencies[kind] ?? 0;
  }

  // --- Time-limited passes
  /** The main id of its tasks. */
  static getMainId(kind: number): number {
    return mainIds[kind] ?? 0;
  }

  /** Who runs the time-limited pass with these tasks. */
  static getMan(mainId: number) {
    return RewardType.getManByType(Number(Object.keys(mainIds).find((kind) => mainIds[Number(kind)] === mainId)));
  }
  /** Who runs the pass of an event. */
  static getManByType(kind: number) {
    switch (kind) {
      case RewardType.LIMIT:
        return neighbours.timeZLManager ?? null;
      case RewardType.LIMIT2:
        return neighbours.timeZLDerive ?? null;
      case RewardType.OP_REWARD:
        return neighbours.optionReward ?? null;
      case RewardType.FASHION_REWARD:
        return neighbours.fashionReward ?? null;
      default:
        return null;
    }
  }

  static getIsActivity(kind: number): boolean {
    const { FASHION_REWARD, LIMIT, LIMIT2, OP_REWARD } = RewardType;
    return [OP_REWARD, LIMIT, LIMIT2, FASHION_REWARD].includes(kind);
  }

  /** The window of passes opens: activities in it ask for their state. */
  static sendActivityMsg(kind: number): void {
    if (!RewardType.getIsActivity(kind) || !neighbours.rewardManager?.getIsShow(RewardType.getTagByType(kind))) return;
    RewardType.getManByType(kind)?.sendActNotice();
  }

  // --- Tabs of the window of passes
  static getTypeByTag(tag: number): number {
    return tag === HERO_TAG ? (neighbours.cardRewardManager?.rtype ?? 0) : (tabs[tag] ?? -1);
  }

  static getTagByType(kind: number): number {
    return kind === RewardType.CARD_REWARD1 ? HERO_TAG : tabs.indexOf(kind);
  }

  // --- What players see
  /** Whether a tap on a paid reward claims its row. */
  static getCanGetSuperAwardByOnClick(kind: number): boolean {
    return ![4, 5, 6, 7, 8, 10, 12].includes(kind);
  }

  static getTipText(kind: number): string {
    const text = [1494, 1495, 1496][kind - 1];
    return text ? StrTools.formatHTMLById(text) : '';
  }

  static hasIntro(kind: number): boolean {
    return kind in rules;
  }
  static introFun(kind: number): void {
    if (rules[kind]) IntroPanel.getMe().showIntro(rules[kind]);
  }

  /** The button says what the provider answers, else what the row of the recharge table costs. */
  static setBuyBtn<C extends object>(
    button: Button | null,
    kind: number,
    provider: TextProvider<C> | null = null,
    rechargeId = 0,
  ): void {
    if (provider && !provider.target) return;
    if (!button) {
      console.warn('sprite is null');
      return;
    }
    const isBought = RewardType.getBackInfoNpay(kind);
    button.label = provider
      ? Reflect.apply(provider.fun, provider.target, provider.args ?? [])
      : RewardType.buyText(isBought, rechargeId);
    button.disabled = isBought;
    RewardType.setBuyBtnColor(button, isBought);
  }

  static setBuyBtnColor(button: Button | null, isBought: boolean): void {
    if (button) button.labelColors = isBought ? BOUGHT_COLOUR : COLOUR;
  }

  static buyText(isBought: boolean, rechargeId: number): string {
    if (isBought) return StrTools.getLocalText(Texts.BOUGHT);
    return StrTools.getLocalText(Texts.BUY_FOR, [ReChargeTpl.queryByID(rechargeId)?.name ?? '']);
  }

  static refreshRed(owner: object, on: boolean): void {
    for (const dot of ENTRANCE) RDBinder.sendTip(owner, dot, on);
  }

  /** What keeps the player from buying points. Only the server knows how many it still sells today: it is asked until it sells none. */
  static pointsObstacle(kind: number, rows: readonly PassRow[]): Obstacle | false {
    if (isPassFull(rows)) return FULL;
    return single(SoldOutPoints).kinds.has(kind) && USED_UP;
  }

  /** Asks before points are bought for premium currency. The server looks at the purse, too. */
  static showBuyTips(kind: number, price: number, description: string, rows: readonly PassRow[]): void {
    if (!isBarred(RewardType.pointsObstacle(kind, rows)))
      RewardBuyTip.getMe().showPanel(`${price}`, description, () => SysRef.sendRpcNotice('13.61', { nType: kind }));
  }
}

const FULL = ['13.61', 3] as const;
const USED_UP = ['13.61', 4] as const;
const HERO_TAG = 2;
const { CARD_REWARD, DAILY_REWARD, FASHION_REWARD, GOD_REWARD, LIMIT, LIMIT2, OP_REWARD, TRUGA, WAR_REWARD } =
  RewardType;
const tabs: readonly number[] = [
  DAILY_REWARD,
  WAR_REWARD,
  CARD_REWARD,
  GOD_REWARD,
  OP_REWARD,
  TRUGA,
  FASHION_REWARD,
  LIMIT,
  LIMIT2,
];

const currencies: Readonly<Record<number, number>> = {
  4: WealthType.TIME_ZL_POINT,
  5: WealthType.CARD_SCORE,
  6: WealthType.CARD_SCORE2,
  7: WealthType.TIME_ZL_POINT1,
  8: WealthType.PLAYER_ZL,
  9: WealthType.OP_REWARD,
  19: WealthType.FASHION_REWARD,
};

const mainIds: Readonly<Record<number, number>> = { 4: 10, 7: 50, 8: 78, 9: 82, 10: 391 };

/** Rows of the long texts. */
const rules: Readonly<Record<number, number>> = {
  1: 1029, // 1. 完成每日课业获得积分，积分提升战令等级。 2. 每一级都有免费奖励，激活高…
  2: 1030, // 1. 参加各种挑战获得战令积分。 2. 每一级都有免费奖励，激活高级战令可以领取…
  3: 1090, // 1. 每次登上巅峰云梯都有积分，赢了更多。 2. 每一级都有免费奖励，激活后可以…
  5: 1088, // 1. 完成每日和每周的课业获得积分，积分可以领取奖励。 2. 激活高级战令后，可…
  6: 1088, // 1. 完成每日和每周的课业获得积分，积分可以领取奖励。 2. 激活高级战令后，可…
  9: 1052, // 1. 完成任务获得积分，积分到了就能领取奖励。 2. 每一级都有免费奖励，激活后…
  11: 1219, // 1. 霸主之塔通关层数越高，可以领取的奖励越多。 2. 赛季结束后，层数会清空。
  12: 1235, // 1. 炼狱塔通关楼层越高，可以领取的奖励越多。 2. 奖励需要手动领取。
  19: 1458, // 1. 积分达到要求即可领取奖励，领之前要先选定一件想要的皮肤。 2. 选定后，本…
  20: 1472, // 1. 砸开金蛋获得积分。 2. 每一级都有免费奖励，激活后可以领取额外奖励。
  21: 1473, // 1. 挑战世界首领获得积分。 2. 每一级都有免费奖励，激活后可以领取额外奖励。
  22: 1474, // 1. 每摇一次玉匣，战令就进一步。 2. 每一级都有免费奖励，激活后可以领取额外…
  23: 1475, // 1. 挑战年兽获得积分。 2. 每一级都有免费奖励，激活后可以领取额外奖励。
  24: 1476, // 1. 活动期间每敲一次门，战令就进一步。 2. 每一级都有免费奖励，激活后可以领…
  25: 1530, // 1. 砸开金蛋获得积分。 2. 每一级都有免费奖励，激活后可以领取额外奖励。
  26: 1536, // 1. 参与灵宠引灵获得积分。 2. 每一级都有免费奖励，激活后可以领取额外奖励。
  27: 1552, // 1. 挑战瑞兽获得积分。 2. 每一级都有免费奖励，激活后可以领取额外奖励。
  28: 1559, // 1. 每观星一次，战令就进一步。 2. 每一级都有免费奖励，激活后可以领取额外奖…
  29: 1602, // 1. 提升爵位可以领取对应的奖励。 2. 激活后可以领取额外奖励。
  30: 1602, // 1. 提升爵位可以领取对应的奖励。 2. 激活后可以领取额外奖励。
  31: 1602, // 1. 提升爵位可以领取对应的奖励。 2. 激活后可以领取额外奖励。
};

interface Standing {
  readonly score?: () => number | undefined;
  readonly bought?: () => boolean | undefined;
}

const standing = (kind: number, score: 'dailyScore' | 'warScore' | 'finValueDWR'): Standing => ({
  score: () => neighbours.rewardManager?.[score],
  bought: () => neighbours.rewardManager?.getBackInfoNpay(kind),
});
const heroPass: Standing = { bought: () => neighbours.cardRewardManager?.unLock };
const optionPass: Standing = { bought: () => neighbours.optionReward?.getBackInfoNpay };
const daysOf = (field: 'hundredManager' | 'hundredAlterManager'): Standing => ({
  score: () => neighbours[field]?.getBackInfoNowDay(),
  bought: () => neighbours[field]?.getIsActivition(),
});

/** Passes whose managers do more than run one. */
const others: Readonly<Record<number, Standing>> = {
  1: standing(1, 'dailyScore'),
  2: standing(2, 'warScore'),
  3: standing(3, 'finValueDWR'),
  4: { bought: () => neighbours.timeZLManager?.isPayRwdAv },
  5: heroPass,
  6: heroPass,
  7: { bought: () => neighbours.timeZLDerive?.isPayRwdAv },
  8: optionPass,
  9: optionPass,
  11: { score: () => neighbours.overlordPagoda?.floor },
  12: { score: () => neighbours.lianyuPagoda?.playerInfo?.curfloor },
  14: { score: () => neighbours.weaponStoreReward?.Score, bought: () => neighbours.weaponStoreReward?.rewardAct },
  15: daysOf('hundredManager'),
  16: {
    score: () => neighbours.quanMinRewardManager.getBackInfoPersonNum(),
    bought: () => neighbours.quanMinRewardManager.getIsActivition(),
  },
  17: { score: () => neighbours.abysmReward?.score, bought: () => neighbours.abysmReward?.getBackInfoNpay(17) },
  18: daysOf('hundredAlterManager'),
  19: { bought: () => neighbours.fashionReward?.getBackInfoNpay },
};
