import { MyLogicData } from '#game';
import { EVENT_TYPE, ShanHaiJingEventTpl } from '../tpl/ShanHaiJingEventTpl';
import type { ShanHaiJingMapTpl } from '../tpl/ShanHaiJingMapTpl';
import type { ShanHaiJingEventVO } from './ShanHaiJingEventVO';
import { EVENT_STATUS } from './ShanHaiJingEventVO';
import type { ShanHaijingChapterVO } from './ShanHaijingChapterVO';

/** Events of one kind in an area: how many there are, and what each adds to it. */
export interface Exploration {
  readonly name: string;
  readonly desc: string;
  readonly completeValue: number;
  readonly completed: number;
  readonly all: number;
}

/** An area of a chapter, as far as the player has explored it. */
export class ShanHaiJingAreaVO {
  dicEvents: Record<number, ShanHaiJingEventVO> = {};
  /** All of it was explored, and its reward waits. */
  canGetReward = false;

  constructor(
    readonly chapter: ShanHaijingChapterVO,
    readonly tpl: ShanHaiJingMapTpl,
  ) {}

  get id(): number {
    return this.tpl.areaID;
  }
  get chapterID(): number {
    return this.tpl.chapterID;
  }
  get name(): string {
    return this.tpl.areaName;
  }
  get arrEvents(): readonly ShanHaiJingEventVO[] {
    return Object.values(this.dicEvents);
  }

  /** In the place of an older one of the same id. */
  store(event: ShanHaiJingEventVO): void {
    this.dicEvents[event.id] = event;
  }

  forget(): void {
    this.dicEvents = {};
  }

  get completeEvents(): readonly ShanHaiJingEventVO[] {
    return this.arrEvents.filter(({ isOver }) => isOver);
  }

  /** Beasts and questions that still wait. */
  get currentSpecialEvents(): readonly ShanHaiJingEventVO[] {
    const now = MyLogicData.data.srvSysSec;
    return this.arrEvents.filter(
      ({ expTS, status, tpl }) =>
        status === EVENT_STATUS.isADD_NEW && tpl?.eventType !== EVENT_TYPE.Travel && expTS > now,
    );
  }

  /** 0 to 1. */
  get completedPercent(): number {
    if (this.chapter.isDone) return 1;
    const explored = this.completeEvents.reduce((sum, { tpl }) => sum + (tpl?.completeValue ?? 0), 0);
    return Math.min(1, explored / 100);
  }

  get isCompleted(): boolean {
    return this.completedPercent >= 1;
  }

  getListEventData(): Exploration[] {
    const done = new Set(this.completeEvents.map(({ id }) => id));
    const rows = this.tpl.events.flatMap(ShanHaiJingEventTpl.find);
    return Object.values(EVENT_TYPE).flatMap((type) => {
      const kind = rows.filter(({ eventType }) => eventType === type);
      if (!kind.length) return [];
      const completed = kind.filter(({ eventID }) => this.chapter.isDone || done.has(eventID)).length;
      return {
        name: ShanHaiJingEventTpl.nameOf(type),
        desc: kind.map(({ eventDesc }) => eventDesc).join('、'),
        completeValue: kind[0].completeValue,
        completed,
        all: kind.length,
      };
    });
  }
}
