import type { ItemRecord } from '#game';
import { SysRef } from '#game';
import type { pbShanHaiJingQuestion } from '#netData';
import type { TravelNews } from '../pbShanHaiJingEventDecoder';
import { EVENT_TYPE, ShanHaiJingEventTpl } from '../tpl/ShanHaiJingEventTpl';
import type { ShanHaiJingAreaVO } from './ShanHaiJingAreaVO';
import type { ShanHaijingChapterVO } from './ShanHaijingChapterVO';

export const EVENT_STATUS = { isADD_NEW: 0, isTRAVEL_OK: 1, isTRAVEL_FAILED: 2, isTRAVEL_EXPIRE: 3 } as const;

/** A question of a quiz, with the answer given and what helpers would have said. */
export type Question = { -readonly [K in keyof pbShanHaiJingQuestion]: pbShanHaiJingQuestion[K] };

/** Something that has happened to the player on the way. */
export class ShanHaiJingEventVO {
  tpl: ShanHaiJingEventTpl | null = null;
  chapter: ShanHaijingChapterVO | null = null;
  area: ShanHaiJingAreaVO | null = null;
  status: number = EVENT_STATUS.isADD_NEW;
  /** Only the first time explores the area. */
  first = false;
  /** Server seconds. */
  expTS = 0;
  reward: readonly ItemRecord[] = [];
  /** The player has walked there. */
  isReached = false;
  questions: Readonly<Record<number, Question>> = {};
  questionIdsArr: readonly number[] = [];
  questionArr: readonly Question[] = [];
  private _id = 0;
  private _info: TravelNews | null = null;

  get id(): number {
    return this._id;
  }
  set id(value: number) {
    this._id = value;
    this.tpl = ShanHaiJingEventTpl.queryByID(value);
  }

  /** What the server has told of it. */
  get info(): TravelNews | null {
    return this._info;
  }
  set info(info: TravelNews) {
    this._info = info;
    this.id = info.event;
    this.chapter = SysRef.shanHaiJing.dicChaptersVO[info.chapter] ?? null;
    this.area = this.chapter?.dicAreas[info.region] ?? null;
    this.status = info.status;
    this.first = info.first;
    this.expTS = info.expiretime;
    this.initQuestion(info.questions);
  }

  /** A travel is over when the player gets there, though the server says so only later. */
  get isOver(): boolean {
    return this.status === EVENT_STATUS.isTRAVEL_OK || (this.isReached && this.tpl?.eventType === EVENT_TYPE.Travel);
  }

  initQuestion(ids: readonly number[]): void {
    const asked = ids.map((question) => ({ question, answer: 0, assistid: 0, assistanswer: [] }));
    SysRef.shanHaiJing.handleQuestions(this, asked);
  }

  refresQuestion(): void {
    this.questionArr = this.questionIdsArr.map((id) => this.questions[id]);
  }
}
