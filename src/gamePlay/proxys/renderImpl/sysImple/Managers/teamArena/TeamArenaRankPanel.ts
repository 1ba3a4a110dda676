/*
 * Draws two tabs, the ranking and its rewards, from two answers that are kept in _ranks and _tops.
 * openPanel and showTops each store their part and redraw if the panel is open, so the answers may
 * come in either order. _render rebuilds both tabs from what is stored, whichever tab is shown.
 */
import { ManagerBase, MyLogicData, rewardTiers, SysRef, TplTable, UIStage } from '#game';
import type { pbTeamRaceMemberInfo, pbTeamRaceReturnTopRankData } from '#netData';
import { zudui3UI } from '#views';
import { shownMember } from './shownMember';
import { TeamArenaRankTpl } from './TeamArenaRankTpl';
import { TeamQuery } from './teamRules';

const PODIUM = 3;

/** The ranking of the team arena, and what its places get. */
export class TeamArenaRankPanel extends ManagerBase<zudui3UI> {
  private _ranks: readonly pbTeamRaceMemberInfo[] = [];
  private _tops: pbTeamRaceReturnTopRankData = { rankInfo: [], bodyid: [] };

  constructor() {
    super(zudui3UI);
  }

  openPanel(ranks: readonly pbTeamRaceMemberInfo[]): void {
    this._ranks = ranks;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  /** The first three come by themselves, with their looks. */
  showTops(tops: pbTeamRaceReturnTopRankData): void {
    this._tops = tops;
    if (this.isOpen) this._render();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabType.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    this._render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    SysRef.teamArenaManager.query(TeamQuery.RANKS);
  }

  private _render(): void {
    const { _ranks, _tops, _ui } = this;
    const showsRanks = _ui.tabType.selectedIndex === 0;
    _ui.boxRank.visible = showsRanks;
    _ui.boxRwd.visible = !showsRanks;
    for (const [i, box] of [_ui.box0, _ui.box1, _ui.box2].entries()) {
      const member = _tops.rankInfo[i];
      const { onlyId, playVal } = member ?? {};
      // A missing id gives NaN and an id of 0 gives 0, so both leave the stand empty with null;
      // the negative ids of robots pass.
      const entry = Number(onlyId) && { name: shownMember(member).name, bodyId: _tops.bodyid[i], onlyId, playVal };
      box.dataSource = (entry || null) as never;
    }
    // Places are given before the podium is cut off, so the first row of the list shows 4.
    const rows = _ranks.map((member, i) => ({ ...member, idx: i + 1 }));
    _ui.listRank.array = rows.slice(PODIUM);
    const own = SysRef.teamArenaManager.myInfo;
    // The list ends with the best.
    const place = rows.find(({ onlyId }) => `${onlyId}` === `${MyLogicData.roleOnlyId}`)?.idx ?? own?.rank ?? 0;
    if (own) _ui.boxMy.dataSource = { ...own, idx: place };
    const tiers = TplTable.getTbl(TeamArenaRankTpl).getAll();
    const pairs = ({ rwd }: TeamArenaRankTpl) => rwd.map(({ dwBaseId: type, dwCount: value }) => ({ type, value }));
    _ui.listRwd.array = rewardTiers(
      tiers.map((row) => ({ id: row.rank, rwd: pairs(row) })),
      place,
    );
    // The first tier that reaches the place counts, so rows must ascend by rank: with ranks 1, 3
    // and 10, place 5 gets the row of 10. Place 0 means unranked and would otherwise match the
    // first row.
    const due = place > 0 ? tiers.find(({ rank }) => rank >= place) : null;
    _ui.labMyRankPer.text = due ? due.rankDec : '未上榜';
    _ui.listMyRwd.array = due ? pairs(due) : [];
  }
}
