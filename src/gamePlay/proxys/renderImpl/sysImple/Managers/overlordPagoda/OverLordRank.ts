/*
 * Shows the season ranking on one tab and its rewards on the other. Opening the window draws what
 * is already held and starts the repeated asking; each answer replaces the held ranking and
 * redraws the open window. A single render fills both tabs, so switching tabs needs no new
 * request.
 */
import { ItemTool, ManagerBase, rewardTiers, StrTools, SysRef, Texts, TplTable, UIStage } from '#game';
import type { pbOverlordPagodaRank, pbOverlordPagodaRankInfo } from '#netData';
import { bazhezhita2UI } from '#views';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';
import { OverLordPagodaRankTpl } from './OverLordPagodaRankTpl';
import { PagodaAsk } from './pagodaRules';

const PODIUM = 3;
/** What a season's ranking gets; the contest has both sets. */
const SEASON = 1;

/** Who has most points in the season, and what that will bring. */
export class OverLordRank extends ManagerBase<bazhezhita2UI> {
  private _ranking: pbOverlordPagodaRank | null = null;

  constructor() {
    super(bazhezhita2UI);
  }

  protected override initManager(): void {
    this.follow({
      [OverLordPagodaCmd.RET_OVERLORDPAGODA_RANK]: (ranking) => {
        this._ranking = ranking;
        // An answer that arrives while the window is closed is still kept, and the next opening
        // shows it at once.
        if (this.isOpen) this._render();
      },
    });
    // A new season begins with nobody in it.
    this.followOpen({ '28.29': this._ask });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabType.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    this._ui.tabType.selectedIndex = 0;
    this._render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA, { nType: PagodaAsk.RANK });
  }

  private _render(): void {
    const { _ui } = this;
    // Before the first answer there are no entries and no place of one's own, yet the reward rows
    // can still be built.
    const { infos = [], myInfo = null } = this._ranking ?? {};
    const isRanks = _ui.tabType.selectedIndex === 0;
    _ui.boxRank.visible = isRanks;
    _ui.boxRwd.visible = !isRanks;
    for (let i = 0; i < PODIUM; i++) {
      const entry = infos[i];
      // A podium place that nobody holds gets null, which clears what an earlier ranking left
      // there.
      _ui[`box${i}` as 'box0'].dataSource = (entry ? topOf(entry) : null) as never;
    }
    // Places 0 to 2 of the array stand on the podium, so the list starts with the fourth entry.
    _ui.listRank.array = infos.slice(PODIUM);
    _ui.boxMy.dataSource = myInfo;
    _ui.labFloor.text = StrTools.getLocalText(Texts.FLOOR, [SysRef.overlordPagoda.floor]);
    const rows = TplTable.getTbl(OverLordPagodaRankTpl)
      .getFlattenList()
      .filter(({ type }) => type === SEASON);
    // The table's separators are swapped for those passed to splitAsItems: "701002,500;206001,1"
    // becomes "701002_500|206001_1".
    const tiers = rows.map(({ rank: id, rwd }) => ({
      id,
      rwd: ItemTool.splitAsItems(rwd.replaceAll(',', '_').replaceAll(';', '|')).map(
        ({ dwBaseId: type, dwCount: value }) => ({ type, value }),
      ),
    }));
    _ui.listRwd.array = rewardTiers(tiers, myInfo?.rank);
  }
}

const topOf = ({ headId: bodyId, onlyId, playVal, szname: name }: pbOverlordPagodaRankInfo) => ({
  name,
  bodyId,
  onlyId,
  playVal: Number(playVal),
});
