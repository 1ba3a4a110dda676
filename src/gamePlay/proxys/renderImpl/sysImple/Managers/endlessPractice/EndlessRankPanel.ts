/*
 * Shows the ranking as a podium of three, a list for the rest and a row for the player. Opening it
 * hands a request to keepAsking; the answers come back through EndlessManager to showPanel, which
 * redraws an open panel and opens a closed one.
 */
import { FeatureTool, ManagerBase, MyLogicData, ownDuelist, SexType, StrTools, SysRef, UIStage } from '#game';
import type { stRankPlayer } from '#netData';
import { fubenshilian4UI } from '#views';
import { ENDLESS_RANKING } from './EndlessCmd';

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
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('16.1', { _type: ENDLESS_RANKING });
  }

  private _render(): void {
    const { _rows: rows, _ui } = this;
    for (const [i, box] of [_ui.box0, _ui.box1, _ui.box2].entries()) {
      // With fewer than three players the empty places get a blank name and body 0, so nobody from
      // an earlier drawing stays on them.
      const { dwValue, guid: onlyId, headId: bodyId = 0, szName: name = '' } = rows[i] ?? {};
      box.dataSource = { name, bodyId, onlyId, playVal: Number(dwValue) };
    }
    // The list begins after the podium, so its first row, at index 0, gets rank 4.
    _ui.listRank.array = rows.slice(PODIUM).map((row, i) => ({ ...row, rank: i + 1 + PODIUM }));
    const { roleOnlyId: guid } = MyLogicData;
    // The player's row is put together locally, so it is filled even for somebody outside the
    // ranking. Index 4 gives rank 5; not being found gives -1 and so rank 0.
    _ui.boxMy.dataSource = {
      guid,
      rank: 1 + rows.findIndex((row) => `${row.guid}` === `${guid}`),
      szName: StrTools.nameWithZone(MyLogicData.name, guid),
      dwValue: SysRef.endlessManager.topWave,
      dwValue2: ownDuelist().power,
      dwLevel: MyLogicData.getLevel(),
      headId: SexType.myLook,
      headFrameId: FeatureTool.getMyCosBorderID(),
    } as stRankPlayer;
  }
}
