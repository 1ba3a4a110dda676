import type { ClaimState } from '#game';
import { Claim, StarGiftPanel, SysRef, TplTable } from '#game';
import { jianzhongjiangliUI } from '#views';
import { TombChapterTpl } from './TombChapterTpl';

/** Stars of a chapter that give something once. */
export interface Milestone {
  readonly tpl: TombChapterTpl;
  /** Stars won so far. */
  readonly num: number;
  readonly isGet: ClaimState;
}

/** A milestone every ten stars has a bit of its own. */
export const BIT = 10;

/** What the stars of a chapter give. */
export class TombRwdPanel extends StarGiftPanel<jianzhongjiangliUI> {
  private _index = 1;

  constructor() {
    super(jianzhongjiangliUI);
  }

  static milestonesOf(chapter: number): readonly Milestone[] {
    const { _chapterPrize, _strNum } = SysRef.tombOfSwordManager;
    const num = _strNum[chapter] ?? 0;
    const claimed = _chapterPrize.get(chapter) ?? 0;
    return TombChapterTpl.ofChapter(chapter).map((tpl) => {
      const isGot = ((claimed >> (tpl.starNum / BIT)) & 1) === 1;
      return { tpl, num, isGet: isGot ? Claim.GOT : num >= tpl.starNum ? Claim.DUE : Claim.FAR };
    });
  }

  protected override initManager(): void {
    this.followOpen({ '2.154': this.render });
  }

  showMe(chapter: number): void {
    this._index = chapter;
    this.openMe();
  }

  /** Whatever waits in other chapters comes first: nobody looks there any more. */
  protected override get gifts(): readonly Milestone[] {
    const chapters = new Set(
      TplTable.getTbl(TombChapterTpl)
        .getFlattenList()
        .map(({ chapter }) => chapter),
    );
    chapters.delete(this._index);
    const due = [...chapters].flatMap(TombRwdPanel.milestonesOf).filter(({ isGet }) => isGet === Claim.DUE);
    return [...due, ...TombRwdPanel.milestonesOf(this._index)];
  }
}
