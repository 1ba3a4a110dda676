import { ManagerBase, MyLogicData, SexType, StrTools, Texts, UIStage } from '#game';
import type { stRankPlayer } from '#netData';
import { fubenshilian4UI } from '#views';

const PODIUM = 3;

/** Who came furthest in the endless trial. */
export class EndlessRankPanel extends ManagerBase<fubenshilian4UI> {
  private _rows: readonly stRankPlayer[] = [];

  constructor() {
    super(fubenshilian4UI);
  }

  showPanel(rows: readonly stRankPlayer[]): void {
    this._rows = rows;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  private _render(): void {
    const { _rows: rows, _ui } = this;
    const entries = rows.map(({ dwValue, guid, headId, szName }, i) => ({
      rank: i + 1,
      name: szName,
      onlyid: guid,
      record: Number(dwValue),
      headId,
      endless: true,
    }));
    for (const [i, box] of [_ui.box1, _ui.box2, _ui.box3].entries())
      box.dataSource = entries[i] ?? { rank: i + 1, noOne: true };
    _ui.listRank.array = rows.slice(PODIUM).map((row, i) => ({ ...row, rank: i + 1 + PODIUM }));
    const place = 1 + rows.findIndex(({ guid }) => `${guid}` === `${MyLogicData.roleOnlyId}`);
    _ui.labMyRank.text = place ? `${place}` : StrTools.getLocalText(Texts.UNRANKED);
    _ui.labMyName.text = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    _ui.imgMyHead.skin = SexType.getMyIcon();
  }
}
