/*
 * Keeps the latest adventure info and works out from it which stage rewards are taken, ready or
 * still away. Each '7.16' replaces the info and then updates the tips, the reward named at the
 * head of the hunt and the open panels. A claim asks for everything ready in one request and
 * remembers the gains, which are shown once '7.15' reports success.
 */
import type { Gain } from '#game';
import { ItemGetPanel, ManagerBase, RDBinder, RDType, SendMsgTools, SysRef, TplTable, UIStage, UITools } from '#game';
import type { pbAdventureInfo } from '#netData';
import { zhandou7UI } from '#views';
import { AdventureOptType } from './AdventureOptType';
import { neighbours } from './neighbours';
import type { StageEntry } from './StageRwdCell';
import { StageRwdTpl } from './StageRwdTpl';

const NOTHING_YET = 1004; // 还没有可以领取的奖励
const ALL_TAKEN = '关卡礼都领完了，路也走完了';

/** Rewards for stages cleared. */
export class StageRwdManager extends ManagerBase<zhandou7UI> {
  /**
   * Null until the first '7.16'; readers then count from 0, so nothing is taken.
   */
  private _insInfo: pbAdventureInfo | null = null;
  /** What the last claim brings. */
  private _asked: readonly Gain[] = [];

  constructor() {
    super(zhandou7UI);
  }

  protected override initManager(): void {
    this.follow({
      '7.16': this.updateStageInfo,
      '7.15': ({ opttype, thecode }) => {
        // '7.15' answers other adventure requests too, hence the check of opttype. The gains shown
        // are those noted by claim, not read from the answer.
        if (opttype === AdventureOptType.AOT_STEPPRIZE && thecode === 0) ItemGetPanel.showPanel(this._asked);
      },
      '2.121': ({ thecode }) => {
        SendMsgTools.msgByOper('2.121', thecode);
        if (thecode === 0 && neighbours.actADTipPanel?.isOpen) neighbours.actADTipPanel.refreshPanel();
      },
    });
    this.followOpen({ '7.16': this._render });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnGet.on('click', this, this.claim);
    UITools.bindListScrollTip(_ui.listRwds, _ui.imgTipNext, null, true);
    RDBinder.bindRD(_ui.imgTipGet, RDType.STAGE_RWD);
  }

  protected override afterOpen(): void {
    this._render();
  }

  get insInfo(): pbAdventureInfo | null {
    return this._insInfo;
  }

  /** By the id of its row. */
  stageData(id: number): StageEntry | null {
    return this._entries.find(({ tpl }) => tpl.id === id) ?? null;
  }

  /** Whether its reward for an advertisement is taken. */
  rwdGot(id: number): boolean {
    // Compares with the id of the row, not its position: at 3, the ids 1 to 3 are taken.
    return (this._insInfo?.ggstepindex ?? 0) >= id;
  }

  private get _entries(): readonly StageEntry[] {
    // collectIndex is a count of rows in table order: 2 means that the first two are taken. For a
    // reward at stage 10, 7 finished stages leave a rest of 3, and 12 leave 0.
    const { collectIndex = 0, finishedroundindex = 0 } = this._insInfo ?? {};
    return TplTable.getTbl(StageRwdTpl)
      .getAll()
      .map((tpl, i) => ({
        tpl,
        got: i < collectIndex,
        adGot: this.rwdGot(tpl.id),
        rest: Math.max(0, tpl.reqStage - finishedroundindex),
      }));
  }

  private get _tipRwd(): boolean {
    return this._entries.some(({ got, rest }) => !got && rest === 0);
  }

  private updateStageInfo(info: pbAdventureInfo): void {
    // Comes first, because _entries and _tipRwd below read it.
    this._insInfo = info;
    // The first one not taken, whether it is ready or not; undefined when all are taken.
    const next = this._entries.find(({ got }) => !got);
    const { _tipRwd } = this;
    RDBinder.invite(this, RDType.STAGE_RWD_SHOW, next !== undefined);
    RDBinder.sendTip(this, RDType.STAGE_RWD, _tipRwd);
    RDBinder.sendTip(this, RDType.STAGE, _tipRwd);
    SysRef.huntHeadManager.spStageRwd = next?.tpl ?? null;
    if (neighbours.actADTipPanel?.isOpen) neighbours.actADTipPanel.refreshPanel();
  }

  private _render(): void {
    const { btnGet, listRwds, labProg } = this._ui;
    btnGet.gray = !this._tipRwd;
    // The sort is stable: taken rewards go to the end, and both groups keep the order of the
    // table.
    listRwds.array = this._entries.toSorted((a, b) => Number(a.got) - Number(b.got));
    labProg.text = `${this._insInfo?.finishedroundindex ?? 0}`;
  }

  /** All that is reached. */
  claim(): void {
    const open = this._entries.filter(({ got, rest }) => !got && rest === 0);
    // Noted before the request, since the next info marks these rows as taken and they could no
    // longer be picked out.
    this._asked = open.flatMap(({ tpl }) => tpl.rwdInfo);
    if (open.length) this.sendRpcNotice('7.14', { opttype: AdventureOptType.AOT_STEPPRIZE });
    else if (this._entries.every(({ got }) => got)) SendMsgTools.message(ALL_TAKEN);
    else SendMsgTools.messageLocalText(NOTHING_YET);
  }
}
