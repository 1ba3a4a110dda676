import type { stReturnCrsChampionRank } from '#netData';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { chapionship5UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import { CardTool } from '../card/cardBase/CardTool';
import type { ChapionRank } from '../chapionship/ChapionRankBox';
import type { PlaceReward } from '../chapionship/rankReward';
import { rewardAt, rewardOf } from '../chapionship/rankReward';
import { lookOf } from '../contest/Duelist';
import { rewardTiers } from '../contest/rewardTiers';
import { FeatureTool } from '../role/FeatureTool';
import { SexType } from '../role/SexType';
import { CsChapionTpl } from './CsChapionTpl';
import { TEAM } from './crossRules';
import { markedName, robotBy } from './sides';

const MOST = 256;

/** The ranking of a knockout between servers, and what its places get. */
export class CsChapionRank extends ManagerBase<chapionship5UI> {
  protected _info: stReturnCrsChampionRank | null = null;

  constructor() {
    super(chapionship5UI);
  }

  showPanel(info: stReturnCrsChampionRank): void {
    this._info = info;
    if (this.isOpen) this.renderRank();
    else this.openMe();
  }

  /** Rewards in the order of their places. */
  protected get rwdTpl(): readonly PlaceReward[] {
    return CsChapionTpl.all.toSorted((a, b) => a.rank - b.rank);
  }
  /** The player's power in it. */
  protected get CP(): number {
    return CardTool.getFormatCP(TEAM) || CardTool.getFormatCP(0);
  }
  /** Says what a tap on a head does. */
  protected get activeType(): string {
    return 'chapion';
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabType.on('select', this, this._switch);
  }

  protected override afterOpen(): void {
    const { _ui } = this;
    _ui.imgHead.skin = SexType.getMyIcon();
    FeatureTool.setCosPortBorder(_ui.imgBorder, 0, true);
    _ui.labName.text = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    _ui.tabType.selectedIndex = 0;
    this._switch();
    this.renderRank();
  }

  protected renderRank(): void {
    const { _ui } = this;
    const ranks = (this._info?.rankInfos ?? []).slice(0, MOST).flatMap((info, i): ChapionRank[] => {
      const { headframeid, headId, nVal: championpoint, robot, scoreVal: fightscore, szName, ullOnlyId: onlyid } = info;
      const shared = { index: i + 1, championpoint, onlyid, robot, actType: this.activeType };
      const row = robot ? robotBy(onlyid) : null;
      if (robot && !row) return [];
      const name = markedName(szName, robot, onlyid) || (row?.name ?? '');
      if (!row) return [{ ...shared, name, headId, headframeid, fightscore }];
      return [{ ...shared, name, headId: lookOf(row), headframeid: 0, fightscore: row.cp }];
    });
    // Somebody on another server may have the same name.
    const own = ranks.find(({ onlyid }) => `${onlyid}` === `${MyLogicData.roleOnlyId}`);
    _ui.labMyRank.text = own ? `${own.index}` : StrTools.getLocalText(Texts.UNRANKED);
    _ui.labScore.text = `${own?.championpoint ?? 0}`;
    _ui.labCP.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCpStr(Number(own?.fightscore) || this.CP)]);
    // Whoever isn't listed sees what the last place gets.
    _ui.labGets.text = own ? '这一名可得' : '上榜可得';
    _ui.listRwdRank.array = own ? [...rewardAt(this.rwdTpl, own.index)] : [...(this.rwdTpl.at(-1)?.showRwd ?? [])];
    _ui.listRank.visible = ranks.length > 0;
    _ui.imgNull.visible = !ranks.length;
    _ui.listRank.array = ranks;
    _ui.listRwd.array = rewardTiers(this.rwdTpl.map(rewardOf), own?.index);
  }

  private _switch(): void {
    const { boxRank, boxRwd, tabType } = this._ui;
    boxRank.visible = tabType.selectedIndex === 0;
    boxRwd.visible = !boxRank.visible;
  }
}
