/*
 * Shows one stage before it is played: its number, its rewards, the player's own score and stars,
 * and a ranking. Opening empties the ranking and asks the server for it, and the rankinfoChanged
 * event fills the list later. The challenge button hands the stage to MirrorManager and then
 * closes the tip.
 */
import type { Receives } from '#game';
import { MyLogicData, StrTools, Texts, TipsBase } from '#game';
import { huodongzi221UI } from '#views';
import { MirrorManager } from './MirrorManager';
import type { ShownStage } from './MirrorStageBox';

const RANKING = 32;
/** The rankings of stages begin anew with each edition. */
const RANKED = 30;

/** A stage before it is played: its gifts, the player's best and that of others. */
export class MirrorInfoTip extends TipsBase<huodongzi221UI, ShownStage> {
  protected override initManager(): void {
    super.initManager();
    this.followOpen({ rankinfoChanged: this._ranked });
  }

  constructor() {
    super(huodongzi221UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnCha.on('click', this, () => {
      MirrorManager.getMe().open(this._info.tpl);
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Rows of a stage shown earlier could otherwise stay until the reply for this one arrives.
    this._ui.listRank.array = [];
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    // Wraps the id into 1 to 30: 31 gives 1, while 60 leaves 0, which the fallback turns into 30.
    const xxltype = this._info.tpl.id % RANKED || RANKED;
    this.sendRpcNotice('16.1', { _type: RANKING, onlyid: MyLogicData.roleOnlyId, xxltype });
  }

  protected renderInfo(): void {
    const { _ui } = this;
    const { data, tpl } = this._info;
    _ui.labChapterName.text = StrTools.num2Char(tpl.chapter);
    _ui.labStageName.text = StrTools.getLocalText(Texts.STAGE, [tpl.stage]);
    _ui.listRwd.onRender(this, (cell) => {
      cell.nodes.got!.visible = !!data?.firstprize;
    });
    _ui.listRwd.array = tpl.rwds;
    _ui.labPt.text = `${data?.score ?? 0}`;
    _ui.labStep.text = `${data?.star ?? 0}`;
  }

  private _ranked({ _type, info }: Receives['16.2']): void {
    // Replies about other rankings come through the same event and must not fill this list.
    if (_type !== RANKING) return;
    this._ui.listRank.array = info.map((row, rank) => ({ ...row, rank, onlyid: row.guid }));
  }
}
