import type { Player, Row } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import type { Asked } from '../quiz/asked';
import { countsOf } from '../quiz/asked';

export type Area = Row<'mydb_shanhaiditu_tbl'>;
export type Happening = Row<'mydb_shanhairenwu_tbl'>;
export const Task = { TRAVEL: 1, BEAST: 2 } as const;
export const Status = { NEW: 0, DONE: 1, FAILED: 2, EXPIRED: 3 } as const;
const experience = ['701003', '701013'];
const LUCK = 0.4;

/** Something that waits for the player. */
export interface Waiting {
  readonly area: Area;
  readonly row: Happening;
  readonly expires: number;
  readonly questions: readonly Asked[];
}

export const listOf = (text: string): number[] => text.split(/[|_]/).filter(Boolean).map(Number);

/** What a player has seen of the mountains and seas, and what waits for them there. */
export class SeasMap {
  private readonly _areas = this._player.table('mydb_shanhaiditu_tbl');
  private readonly _chapters = [...new Set(this._areas.map((row) => row['章节|d']))];
  readonly done = new Set<number>();
  private readonly _claimed = new Set<Area>();
  readonly waiting = new Map<number, Waiting>();

  constructor(private readonly _player: Player) {}

  areasOf(chapter: number) {
    return this._areas.filter((row) => row['章节|d'] === chapter);
  }

  eventsOf(area: Area) {
    return [...listOf(area['普通事件|s']), ...listOf(area['特殊事件|s'])];
  }

  isDone(chapter: number): boolean {
    return this.areasOf(chapter).every((area) => this._isExplored(area));
  }

  get isExplored(): boolean {
    return this._chapters.every((chapter) => this.isDone(chapter));
  }

  isOpen(chapter: number): boolean {
    const [first] = this.areasOf(chapter);
    const asks = first?.['开放要求|s'].split('|').map((pair) => pair.split('_').map(Number));
    return !!asks?.every(([type, value]) => (type === 2 ? this._player.level >= value : !value || this.isDone(value)));
  }

  /** What an area gives that is explored as a whole. */
  claim(chapter: number, region: number) {
    const player = this._player;
    const area = this.areasOf(chapter).find((row) => row['区域|d'] === region);
    if (!area || !this._isExplored(area) || this._claimed.has(area)) return player.result('2.194', 1);
    this._claimed.add(area);
    player.award(area['100%探索奖励|s']);
    player.send('2.194', { chapter, region });
  }

  /** Who has waited too long goes. */
  expire(): void {
    const late = [...this.waiting].filter(([, { expires }]) => expires <= this._player.now);
    for (const [id, { area, row }] of late) {
      this.waiting.delete(id);
      this.report(area, row, Status.EXPIRED, false, '');
    }
  }

  /** All that an event gives when it went well, at a second. */
  rewardOf(row: Happening, at = this._player.now): string {
    const more = 1 + this._player.privilege(eTeQuanType.ETQT_SHJ_ADD_EXP, at) / 10_000;
    const parts = [
      row['基础奖励|s'],
      row['特殊奖励|s'],
      this._player.privilege(eTeQuanType.ETQT_SHJ_AUTO_TRAVEL, at) ? row['特权额外奖励|s'] : '',
      Math.random() < LUCK ? row['随机奖励|s'] : '',
    ];
    const counts = new Map<string, number>();
    for (const entry of parts.filter(Boolean).join('|').split('|')) {
      const [id, count] = entry.split('_');
      const gained = Math.floor(Number(count) * (experience.includes(id) ? more : 1));
      counts.set(id, (counts.get(id) ?? 0) + gained);
    }
    return Array.from(counts, (entry) => entry.join('_')).join('|');
  }

  tell(): void {
    const places = (area: Area) => ({ chapter: area['章节|d'], region: area['区域|d'] });
    this._player.send('2.188', {
      finishedChapterMask: this._chapters
        .filter((chapter) => this.isDone(chapter))
        .reduce((mask, chapter) => mask | (1 << (chapter - 1)), 0),
      chapterinfo: this._chapters.map((chapter) => ({
        chapter,
        completeEvents: this.areasOf(chapter).flatMap((area) =>
          this.eventsOf(area)
            .filter((id) => this.done.has(id))
            .map((val) => ({ key: area['区域|d'], val })),
        ),
        curEvents: [...this.waiting.values()]
          .filter(({ area }) => area['章节|d'] === chapter)
          .map(({ area, expires, questions, row }) => ({
            regionID: area['区域|d'],
            eventID: row['任务id|d'],
            expireTime: expires,
            questions: questions.map((asked) => ({
              question: asked.question,
              answer: asked.answer,
              assistid: Number(asked.helped),
              assistanswer: countsOf(asked),
            })),
          })),
      })),
      rewards: this._areas
        .filter((area) => this._isExplored(area) && !this._claimed.has(area))
        .map(places)
        .map(({ chapter, region }) => ({ key: chapter, val: region })),
    });
  }

  report(area: Area, row: Happening, status: number, first: boolean, items: string, wait?: Waiting): void {
    this._player.send('2.189', {
      chapter: area['章节|d'],
      region: area['区域|d'],
      event: row['任务id|d'],
      status,
      first,
      expiretime: wait?.expires ?? 0,
      questions: wait?.questions.map(({ question }) => question) ?? [],
      reward: items
        .split('|')
        .filter(Boolean)
        .map((entry) => entry.split('_').map(Number))
        .map(([itemid, itemcount]) => ({ itemid, itemcount })),
    });
  }

  private _isExplored(area: Area): boolean {
    return this.eventsOf(area).every((id) => this.done.has(id));
  }
}
