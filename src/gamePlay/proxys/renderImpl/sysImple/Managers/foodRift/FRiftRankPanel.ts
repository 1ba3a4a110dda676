/*
 * Splits a ranking into a podium, a list of the rest and a line for the player. updateRankInfo
 * stores the newest ranking and redraws or opens the panel. Once open, the panel hands keepAsking
 * the request for fresh data.
 */
import { FeatureTool, ManagerBase, MyLogicData, SexType, StrTools, Texts, UIStage } from '#game';
import type { stQueryRank_Ret } from '#netData';
import { dreamland5UI } from '#views';
import { CRAWL_RANKING } from './crawlRules';

type Ranking = Pick<stQueryRank_Ret, 'info' | 'tops'>;

/** They stand above the list. */
const PODIUM = 3;

/** Who has come furthest down. */
export class FRiftRankPanel extends ManagerBase<dreamland5UI> {
  private _ranking: Ranking = { info: [], tops: [] };

  constructor() {
    super(dreamland5UI);
  }

  updateRankInfo(ranking: Ranking): void {
    this._ranking = ranking;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
    this._ui.listRoles.scrollTo(0);
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('16.1', { _type: CRAWL_RANKING });
  }

  private _render(): void {
    const { _ui } = this;
    const { info, tops } = this._ranking;
    // Ranks come from the order of info: the first row gets 1. They are set before the list is
    // cut, so with five rows the list shows ranks 4 and 5.
    const rows = info.map((row, i) => ({ ...row, rank: i + 1 }));
    for (const [i, box] of [_ui.box0, _ui.box1, _ui.box2].entries()) {
      const row = rows[i];
      // The entry of tops at the same position supplies the looks. A missing entry or a bodyId of
      // 0 falls back to the row's headId.
      const { bodyId = 0, titleId } = tops[i] ?? {};
      box.dataSource = row
        ? { name: row.szName, onlyId: row.guid, playVal: Number(row.dwValue), bodyId: bodyId || row.headId, titleId }
        : null;
    }
    _ui.listRoles.array = rows.slice(PODIUM);
    // Looked up among all rows, so a player on the podium is found too. Without a row the rank
    // reads as unranked and the floor stays empty.
    const own = rows.find(({ guid }) => `${guid}` === `${MyLogicData.roleOnlyId}`);
    _ui.imgMyPort.skin = SexType.getMyIcon();
    FeatureTool.setCosPortBorder(_ui.imgMyBorder, FeatureTool.getMyCosBorderID(), true);
    _ui.labMyName.text = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    _ui.labMyRank.text = own ? `${own.rank}` : StrTools.getLocalText(Texts.UNRANKED);
    _ui.labMyRank.fontSize = own ? 30 : 24;
    _ui.labMyFloor.text = own ? StrTools.getLocalText(Texts.FLOOR, [Number(own.dwValue)]) : '';
  }
}
