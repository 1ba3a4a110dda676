import { MyLogicData } from '#game';
import type { Int64, pbFightBriefing } from '#netData';
import { FightType } from './FightType';
import type { VideoEntry } from './VideoEntry';

const newestFirst = (a: pbFightBriefing, b: pbFightBriefing): number => b.timetick - a.timetick;
const find = (records: readonly pbFightBriefing[], index: Int64): pbFightBriefing | undefined =>
  records.find(({ fightindex }) => `${fightindex}` === `${index}`);

/** Nobody is asked to like what they did themselves. */
const isOwn = ({ leftPlayer, rightPlayer }: pbFightBriefing): boolean =>
  [leftPlayer, rightPlayer].some((player) => player && `${player.onlyid}` === `${MyLogicData.roleOnlyId}`);

/** The battles of the open tab, those that the player has collected, and today's likes. */
export class VideoLists {
  /** Of `FightType`; null before any list came. */
  type: number | null = null;
  private _video: readonly pbFightBriefing[] = [];
  private _collect: readonly pbFightBriefing[] = [];
  private _likes: ReadonlySet<string> = new Set();
  /** What most players watch, as it was last told. */
  private _hot: readonly pbFightBriefing[] = [];

  get video(): readonly pbFightBriefing[] {
    return this._video;
  }

  setVideo(type: number, records: readonly pbFightBriefing[]): void {
    this.type = type;
    this._video = [...records].sort(newestFirst);
  }

  setHot(records: readonly pbFightBriefing[]): void {
    this._hot = records;
  }

  /** Whether somebody else's battle waits for the player's like. */
  get asksForLikes(): boolean {
    return this._hot.some((record) => this._isLikeable(record));
  }

  setCollection(records: readonly pbFightBriefing[]): void {
    this._collect = records;
  }

  setLikes(indexes: readonly Int64[]): void {
    this._likes = new Set(indexes.map(String));
  }

  hasLike(index: Int64): boolean {
    return this._likes.has(`${index}`);
  }

  isCollected(index: Int64): boolean {
    return !!find(this._collect, index);
  }

  get collected(): number {
    return this._collect.length;
  }

  /** One more like, share or replay. */
  count(index: Int64, counter: 'thumbupcount' | 'sharecount' | 'replaycount'): void {
    for (const list of [this._video, this._collect]) {
      const record = find(list, index);
      if (record) record[counter]++;
    }
  }

  collect(index: Int64): void {
    const record = find(this._video, index);
    // Each list counts for itself.
    if (record) this._collect = [...this._collect, { ...record }];
  }

  cancel(index: Int64): void {
    const gone = find(this._collect, index);
    this._collect = this._collect.filter((record) => record !== gone);
  }

  /** What the cells of the open tab show. Only what most players watch asks for likes. */
  videoEntries(canLike: boolean): VideoEntry[] {
    return this._video.map((record) => this._entry(record, false, canLike && this.type === FightType.HOT));
  }

  collectEntries(canLike: boolean): VideoEntry[] {
    return [...this._collect].sort(newestFirst).map((record) => this._entry(record, true, canLike));
  }

  private _isLikeable(record: pbFightBriefing): boolean {
    return !this.hasLike(record.fightindex) && !isOwn(record);
  }

  private _entry(record: pbFightBriefing, collect: boolean, canLike: boolean): VideoEntry {
    const hasLike = this.hasLike(record.fightindex);
    const arena = record.resulttype === FightType.ARENA;
    const tip = canLike && this._isLikeable(record);
    return {
      ...record,
      collect,
      hasLike,
      tip,
      chapion: record.resulttype === FightType.CHAPION,
      leftPlayer: record.leftPlayer && { ...record.leftPlayer, arena },
      rightPlayer: record.rightPlayer && { ...record.rightPlayer, arena },
    };
  }
}
