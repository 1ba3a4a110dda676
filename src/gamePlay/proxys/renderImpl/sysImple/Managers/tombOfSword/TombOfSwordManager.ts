import { ManagerBase, MyLogicData, SysRef, starsOf, TplTable } from '#game';
import type { pbJianzhongInfo, pbSyncJianzhongData } from '#netData';
import { TombChapterTpl } from './TombChapterTpl';
import { TombOfSwordTpl } from './TombOfSwordTpl';
import { gateOf, opens } from './tombRules';

/** Keeps how far the player has come in the tomb of swords; its panel shows it. */
export class TombOfSwordManager extends ManagerBase {
  /** By the ids of their stages. */
  _infos: readonly pbJianzhongInfo[] = [];
  /** Bits 1 to 3 say which rewards of a chapter were claimed. */
  readonly _chapterPrize = new Map<number, number>();
  dailyPrize = 0;
  /** Stars and cleared stages, by chapter. */
  readonly _strNum: Record<number, number> = {};
  readonly _guan: Record<number, number> = {};

  protected override initManager(): void {
    this.follow({ '2.154': this._synced });
  }

  override openMe(): boolean {
    return SysRef.tombOfSwordPanel.openMe();
  }

  get stars(): number {
    return Object.values(this._strNum).reduce((sum, stars) => sum + stars, 0);
  }

  bitsOf(stage: number): number | null {
    return this._infos.find(({ nIndex }) => nIndex === stage)?.nBitVal ?? null;
  }

  /** Whether a chapter is open. */
  unlock(chapter: number): boolean {
    const [first] = TombChapterTpl.ofChapter(chapter);
    if (!first) return false;
    return opens(gateOf(first.unlock), {
      level: MyLogicData.getLevel(),
      day: MyLogicData.data.openSrvDay,
      stars: this._strNum[chapter - 1] ?? 0,
      cleared: this._guan[chapter - 1] ?? 0,
    });
  }

  private _synced({ chapterPrize, dailyPrize, infos }: pbSyncJianzhongData): void {
    this._infos = infos.toSorted((a, b) => a.nIndex - b.nIndex);
    this.dailyPrize = dailyPrize;
    this._chapterPrize.clear();
    for (const { itemcount, itemid } of chapterPrize) this._chapterPrize.set(itemid, Number(itemcount));
    for (const counts of [this._strNum, this._guan]) for (const chapter of Object.keys(counts)) delete counts[+chapter];
    for (const { nBitVal, nIndex } of infos) {
      const chapter = TplTable.getTbl(TombOfSwordTpl).getTplInfo(nIndex)?.chapter ?? 0;
      this._strNum[chapter] = (this._strNum[chapter] ?? 0) + starsOf(nBitVal);
      this._guan[chapter] = (this._guan[chapter] ?? 0) + 1;
    }
    SysRef.tombOfSwordPanel.upInfo();
  }
}
