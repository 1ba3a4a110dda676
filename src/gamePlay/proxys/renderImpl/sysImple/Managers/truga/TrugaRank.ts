import type { PlaceReward } from '#game';
import { CsChapionRank, ItemTool, record, StrTools, SysRef, TplTable } from '#game';
import { neighbours } from './neighbours';

const SCORE = 1393; // 积分
const TITLE = '冠军榜';
const NEXT = '下届可得';
/** A season has two contests: the second one is in its last week. */
const WEEK = 604_800_000;

/** What places in the tower and its contest get. */
class PrizeTpl extends record('mydb_bazhezhitajiangli_tbl_utf8', {
  type: '类型|d',
  rank: '排名|d',
  rwd: '奖励内容|s',
}) {}

/** The ranking of the contest. */
export class TrugaRank extends CsChapionRank {
  protected override get rwdTpl(): readonly PlaceReward[] {
    const { leftInSeason } = SysRef.trugaChapion;
    const type = leftInSeason >= 0 && leftInSeason <= WEEK ? 2 : 1;
    return TplTable.getTbl(PrizeTpl)
      .getFlattenList()
      .filter((row) => row.type === type)
      .map(({ rank: index, rwd }) => ({ index, showRwd: ItemTool.splitAsItems(rwd, ';', ',') }));
  }
  protected override get CP(): number {
    return SysRef.trugaFmtPanel.getOverLordFmtCp();
  }
  protected override get activeType(): string {
    return 'truga';
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.labTitle.text = TITLE;
    this._ui.titleScore.text = StrTools.getLocalText(SCORE);
  }

  protected override renderRank(): void {
    super.renderRank();
    const { labGets, listRwdRank } = this._ui;
    // Who stood here has their reward: these are those of the next contest.
    if (!SysRef.trugaChapion.chapionOpen && neighbours.overlordPagodaMan?.leftTime) labGets.text = NEXT;
    // Whoever comes after all rows has what the last one gives.
    if (!listRwdRank.array.length) listRwdRank.array = [...(this.rwdTpl.at(-1)?.showRwd ?? [])];
  }
}
