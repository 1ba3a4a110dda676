import type { ItemRecord } from '#game';
import { QueryTools, record, TplTable, VCus } from '#game';
import { ShanHaiJingEventTpl } from './ShanHaiJingEventTpl';

/** What a chapter asks before it opens. */
export const CHAPTER_OPEN_REQUIRE_TYPE = { chapter: 1, playerLevel: 2 } as const;

type Rows = Readonly<Record<number, ShanHaiJingMapTpl>>;

/** An area of a chapter. */
export class ShanHaiJingMapTpl extends record(
  'mydb_shanhaiditu_tbl',
  {
    chapterID: '章节|d',
    chapterName: '地图名|s',
    /** Pairs of what is asked and how much; those of the first area hold for the chapter. */
    openRequire: ['开放要求|s', VCus.splitAsInts()],
    areaID: '区域|d',
    areaName: '区域名|s',
    areaIcon: ['区域图标|s', VCus.getFullResUrlFromOv('shanhaijing', '.png')],
    normalEvents: ['普通事件|s', VCus.split2Int('|')],
    specialEvents: ['特殊事件|s', VCus.split2Int('|')],
    completedReward: ['100%探索奖励|s', VCus.splitAsItems],
  },
  { viceKey: 'areaID' },
) {
  get events(): readonly number[] {
    return [...this.normalEvents, ...this.specialEvents];
  }

  /** Its areas by their ids. */
  static queryByChapterID(chapterID: number): Rows {
    return (TplTable.getTbl(ShanHaiJingMapTpl).getTplInfo(chapterID) as Rows | null) ?? {};
  }

  static queryAllChapter(): readonly Rows[] {
    return TplTable.getTbl(ShanHaiJingMapTpl).getAll() as readonly Rows[];
  }

  static queryByChapterNRegion(chapterID: number, regionID: number): ShanHaiJingMapTpl | null {
    return ShanHaiJingMapTpl.queryByChapterID(chapterID)[regionID] ?? null;
  }

  // --- What a chapter gives
  static queryNormalRwdByChapterID(chapterID: number): ItemRecord[] {
    return QueryTools.mergeItems(eventsOf(chapterID).flatMap(({ reward }) => reward));
  }

  static querySpRwdByChapterID(chapterID: number): ItemRecord[] {
    return QueryTools.mergeItems(eventsOf(chapterID).flatMap(({ specialReward }) => specialReward));
  }

  /** Of one travel; without counts only the kinds. */
  static queryOnceRwdByChapterID(chapterID: number, withCount = true): ItemRecord[] {
    const events = ShanHaiJingMapTpl.queryByChapterNRegion(chapterID, 1)?.normalEvents ?? [];
    const items = QueryTools.mergeItems(
      events.flatMap(ShanHaiJingEventTpl.find).flatMap(({ randomReward, reward }) => [...reward, ...randomReward]),
    );
    return withCount ? items : items.map((item) => ({ ...item, dwCount: 0 }));
  }
}

const eventsOf = (chapterID: number): ShanHaiJingEventTpl[] =>
  Object.values(ShanHaiJingMapTpl.queryByChapterID(chapterID)).flatMap(({ events }) =>
    events.flatMap(ShanHaiJingEventTpl.find),
  );
