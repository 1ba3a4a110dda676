import type { Int64 } from '#netData';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { shilianzhita3UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { neighboursOf } from '../../neighboursOf';
import { reach } from '../../reach';
import { UIStage } from '../../UIStage';
import { medalOf } from '../activity/showPlace';
import { CardFormatType } from '../cardFormat/CardFormatType';
import { FeatureTool } from '../role/FeatureTool';
import { SexType } from '../role/SexType';

/** A place of a ranking of climbers; without a name nobody holds it. */
export interface Climber {
  readonly rank: number;
  readonly noOne?: boolean;
  readonly name?: string;
  /** 0 for robots. */
  readonly onlyid?: Int64;
  /** The floor reached, and the rounds that it took. */
  readonly record?: number;
  readonly round?: number;
  readonly headId?: number;
  readonly headframe?: number;
  /** Its record is a wave. */
  readonly endless?: boolean;
  /** Whose line-up a look at the player shows. */
  readonly fmtType?: number;
}

const PODIUM = 3;

const neighbours = neighboursOf<{ readonly rankRewardManager?: { openWithType(type: number): void } }>();

/** The best climbers of a tower. */
export abstract class ClimberRanking extends ManagerBase<shilianzhita3UI> {
  protected _rows: readonly Climber[] = [];

  constructor() {
    super(shilianzhita3UI);
  }

  /** The highest floor of the player. */
  protected abstract get ownFloor(): number;
  /** The line-up that the details of others show. */
  protected abstract get fmtType(): number;
  /** Of the rewards for ranks. */
  protected abstract get rewardType(): number;
  /** Others climb, too. */
  protected abstract ask(): void;

  showPanel(rows: readonly Climber[]): void {
    this._rows = rows;
    if (this.isOpen) this.renderRows();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { btnReward } = this._ui;
    btnReward.on('click', this, () => reach(neighbours.rankRewardManager)?.openWithType(this.rewardType));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { imgMyBorder, imgMyHead, labMyName } = this._ui;
    labMyName.text = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    imgMyHead.skin = SexType.getMyIcon();
    FeatureTool.setCosPortBorder(imgMyBorder, FeatureTool.getMyCosBorderID(), true);
    CardFormatType.CURTYPE = this.fmtType;
    this.renderRows();
    this.keepAsking(this.ask);
  }

  protected override afterClose(): void {
    super.afterClose();
    CardFormatType.CURTYPE = CardFormatType.HUNT;
  }

  protected renderRows(): void {
    const { _rows: rows, _ui } = this;
    for (const [i, box] of [_ui.box1, _ui.box2, _ui.box3].entries())
      box.dataSource = rows[i] ?? { rank: i + 1, noOne: true };
    _ui.listRank.array = rows.slice(PODIUM);
    const place = rows.findIndex(({ noOne, onlyid }) => !noOne && `${onlyid}` === `${MyLogicData.roleOnlyId}`);
    const own = rows[place];
    _ui.labNoRank.text = own ? '' : StrTools.getLocalText(Texts.UNRANKED);
    _ui.labMyFloor.text = `${own?.record ?? this.ownFloor}层`;
    _ui.labMyFloor.y = own?.round ? 18 : 32;
    _ui.labMyRound.text = own?.round ? `${own.round}回合` : '';
    _ui.labMyRank.text = place >= PODIUM ? `${place + 1}` : '';
    _ui.boxMyRank.skin = own ? medalOf(place + 1) : '';
  }
}
