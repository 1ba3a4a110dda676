import { timer } from '#engine';
import type { ItemRecord } from '#game';
import { SendMsgTools, StrTools, TipsBase, UtilTool } from '#game';
import { boxtips2UI } from '#views';
import { tips } from './neighbours';
import type { Option } from './optionsOf';
import { optionsOf } from './optionsOf';

/** An option, and how many of it the player has chosen so far. */
export interface Choice extends Option {
  readonly srcID: number;
  selectCount: number;
}

const LEFT = 1384; // 还可选择&0&件
const NOTHING = 1385; // 请先选择道具

/** Lets the player choose what comes out of as many boxes as he has. */
export class SelectBoxTip extends TipsBase<boxtips2UI, ItemRecord> {
  /** The options chosen so far, as of the last frame. */
  hasSelect: readonly number[] = [];
  private _max = 0;
  private _used = 0;

  constructor() {
    super(boxtips2UI);
  }

  override get holdsEdits(): boolean {
    return this._used > 0;
  }

  /** Choices left. */
  get Max(): number {
    return this._max - this._used;
  }

  get Used(): number {
    return this._used;
  }
  set Used(value: number) {
    if (value >= 0 && value <= this._max) this._used = value;
    this.refresh();
    this._ui.labRest.text = StrTools.getLocalText(LEFT, [this.Max]);
    timer.callLater(this, this._findChosen);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnDone.on('click', this, this._confirm);
  }

  protected override renderInfo(): void {
    const { dwBaseId: srcID, dwCount } = this._info;
    this._max = dwCount;
    this._ui.listOption.array = optionsOf(srcID).map((option) => ({ ...option, srcID, selectCount: 0 }));
    this.Used = 0;
  }

  /** What was chosen stays. */
  protected override refresh(): void {
    for (const cell of this._ui.listOption.cells) cell.refreshButtons();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._used = 0;
    this.hasSelect = [];
  }

  private get _chosen(): readonly Choice[] {
    return this._ui.listOption.array.filter(({ selectCount }) => selectCount > 0);
  }

  private _findChosen(): void {
    if (this.isOpen) this.hasSelect = this._chosen.map(({ index }) => index);
  }

  private _confirm(): void {
    const items = this._chosen.map(({ index, selectCount }) => UtilTool.buildstBaseItemInfo(index, selectCount));
    if (!items.length) {
      SendMsgTools.messageLocalText(NOTHING);
      return;
    }
    this.sendRpcNotice('3.39', { dwBaseID: this._info.dwBaseId, items });
    this.closeMe();
    tips.selectTips.closeMe();
  }
}
