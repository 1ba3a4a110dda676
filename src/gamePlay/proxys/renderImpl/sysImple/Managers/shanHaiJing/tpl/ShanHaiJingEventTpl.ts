import { record, StrTools, TplTable, VCus } from '#game';

export const EVENT_TYPE = { Travel: 1, BeastAttack: 2, QuestionAndAnswer: 3 } as const;
/** What a beast asks of the line-up: a hero, or one of a camp. */
export const EVENT_LIMIT_TYPE = { requireSign: 1, requireCamp: 2 } as const;

/** Localized texts, by type. */
const EVENT_NAME = [0, 701, 1123, 1245]; // 游历、异兽、问答

/** What can happen on the way. */
export class ShanHaiJingEventTpl extends record('mydb_shanhairenwu_tbl', {
  eventID: '任务id|d',
  eventType: '任务类型|d',
  eventDesc: '任务描述|s',
  eventIcon: ['事件图标|s', VCus.getFullResUrlFromOv('shanhaijing', '.png')], // Idle: the map draws its places.
  /** How it went. */
  eventDetail: '任务游历文本|s',
  refreshWeight: '刷新权重|d',
  /** The battle, or the questions to choose from. */
  eventTarget: ['任务目标|s', VCus.split2Int('_')],
  reward: ['基础奖励|s', VCus.splitAsItems],
  /** With the privilege. */
  spExtraReward: ['特权额外奖励|s', VCus.splitAsItems],
  specialReward: ['特殊奖励|s', VCus.splitAsItems],
  randomReward: ['随机奖励|s', VCus.splitAsItems],
  /** Percent of the area that the first time explores. */
  completeValue: '任务完成探索度|d',
  /** Empty, or what is asked and its value. */
  eventLimit: ['任务限制|s', VCus.split2Int('_')],
}) {
  static queryByID(eventID: number): ShanHaiJingEventTpl | null {
    return TplTable.getTbl(ShanHaiJingEventTpl).getTplInfo(eventID);
  }

  /** For lists of ids. */
  static find(this: void, eventID: number): ShanHaiJingEventTpl | [] {
    return ShanHaiJingEventTpl.queryByID(eventID) ?? [];
  }

  static nameOf(type: number): string {
    return EVENT_NAME[type] ? StrTools.getLocalText(EVENT_NAME[type]) : '';
  }

  static isTravel(eventID: number): boolean {
    return ShanHaiJingEventTpl.queryByID(eventID)?.eventType === EVENT_TYPE.Travel;
  }
  static isBeastAttack(eventID: number): boolean {
    return ShanHaiJingEventTpl.queryByID(eventID)?.eventType === EVENT_TYPE.BeastAttack;
  }
  static isQuestionAndAnswer(eventID: number): boolean {
    return ShanHaiJingEventTpl.queryByID(eventID)?.eventType === EVENT_TYPE.QuestionAndAnswer;
  }
}
