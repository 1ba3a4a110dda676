/*
 * Shows the ranking of the camp: the first three in boxes, the others in a list, and the player's
 * own row below if they are ranked. `showPanel` keeps the data and opens the window or redraws it,
 * and the open window keeps asking for the ranks. The order of the players in the message is the
 * ranking; no sorting happens here.
 */
import { FeatureTool, ManagerBase, MyLogicData, StrTools, UIStage } from '#game';
import type { pbCampSupremeSyncRank } from '#netData';
import { zhenyingzhizun5UI } from '#views';
import { CampSupremeCmd } from './CampSupremeCmd';
import { SupremeAsk } from './supremeRules';

/** Taps on others' faces ask nobody. */
const CONTEST = 'camps';
/** They stand above the list. */
const PODIUM = 3;
const WINS = '胜';
const winsOf = (count: number): string => `${count}${WINS}`;

/** How all of the player's camp stand. */
export class SupremeBatRank extends ManagerBase<zhenyingzhizun5UI> {
  private _rankInfo: pbCampSupremeSyncRank | null = null;

  constructor() {
    super(zhenyingzhizun5UI);
  }

  showPanel(info: pbCampSupremeSyncRank): void {
    this._rankInfo = info;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice(CampSupremeCmd.OPERATE, { operate: SupremeAsk.Rank, onlyid: MyLogicData.roleOnlyId });
  }

  private _render(): void {
    const { _ui } = this;
    // The place is given before the list is cut, so the first row below the podium is 4 and not 1.
    const players = (this._rankInfo?.player ?? []).map((player, i) => ({ ...player, id: i + 1 }));
    // Compared as text, so ids that are held in different types still match.
    const own = players.find(({ onlyid }) => `${onlyid}` === `${MyLogicData.roleOnlyId}`);
    const isRanked = !!own;
    // With an own row the list ends above it; without one it reaches down to the edge.
    _ui.listRank.bottom = isRanked ? Number(_ui.listRank.ui.bottom) : 0;
    // With fewer than three players the boxes left over are emptied. The wins are written only
    // where there is a player.
    for (const [i, box] of [_ui.box0, _ui.box1, _ui.box2].entries()) {
      const top = players[i];
      box.dataSource = top ? { name: top.name, bodyId: top.headid, onlyId: top.onlyid } : null;
      if (top) box.nodes.point.text = winsOf(top.racerank);
    }
    // `racerank` holds a count of wins here, which is why it goes into the point column with the
    // unit for wins.
    _ui.listRank.array = players
      .slice(PODIUM)
      .map(({ fightscore, headframeid, headid: headId, id: index, name, onlyid, racerank }) => ({
        index,
        name,
        headId,
        headframeid,
        championpoint: racerank,
        unit: WINS,
        fightscore,
        onlyid,
        actType: CONTEST,
      }));
    _ui.myRank.visible = isRanked;
    // The own row is hidden by now, so its labels needn't be filled.
    if (!own) return;
    _ui.labMyName.text = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    _ui.labMyCP.text = '';
    _ui.labMyRank.text = `${own.id}`;
    _ui.labMyScore.text = winsOf(own.racerank);
    FeatureTool.setPortrait(_ui.imgMyHead, _ui.imgMyPortBorder, own.headid, own.headframeid);
  }
}
