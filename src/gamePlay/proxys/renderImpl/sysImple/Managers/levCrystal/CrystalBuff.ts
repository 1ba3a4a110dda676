import { leadToMissing, ManagerBase, StrTools, SysRef, TimerCountMode, TimerServer } from '#game';
import { yuanlishuijing2UI } from '#views';
import { CrystalAsk } from './CrystalAsk';
import { LCBuffTpl } from './LCBuffTpl';

/** The crystal's blessing strengthens all heroes; the dew that it takes gathers by itself. */
export class CrystalBuff extends ManagerBase<yuanlishuijing2UI> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(yuanlishuijing2UI);
  }

  protected override initManager(): void {
    this.followOpen({ crystalChanged: this.renderPanel, itemCmdUpdateBagItem: this.renderPanel });
  }

  renderPanel(): void {
    const { _ui } = this;
    const { blessing, buff } = SysRef.levelShareMaster.crystal;
    const next = LCBuffTpl.queryByLevel(blessing + 1);
    _ui.labBuff.text = `${blessing}`;
    _ui.listAttr.array = ((next ?? buff)?.attr ?? []).map(({ type }) => ({
      type,
      value: buff?.attr.find((each) => each.type === type)?.value ?? 0,
      next: next?.attr.find((each) => each.type === type)?.value ?? null,
    }));
    const isTop = !next || !buff?.reqItem.length;
    _ui.btnUpBuff.disabled = isTop;
    _ui.boxCost.visible = !isTop;
    _ui.labTop.visible = isTop;
    if (!isTop) {
      _ui.boxCost0.setItem(buff.reqItem[0]);
      const [type, value] = buff.reqRes.split('_').map(Number);
      _ui.boxCost1.setItem({ type, value });
    }
    this._renderDew();
  }

  protected override initPanel(): void {
    const { btnStuff, btnUpBuff } = this._ui;
    btnUpBuff.on('click', this, () => {
      const { buff } = SysRef.levelShareMaster.crystal;
      const coins = StrTools.splitAsInts(buff?.reqRes ?? '').map(([id, count]) => ({ id, count }));
      leadToMissing([...(buff?.reqItem ?? []), ...coins]);
      this.sendRpcNotice('58.1', { type: CrystalAsk.BLESS });
    });
    btnStuff.on('click', this, () => this.sendRpcNotice('58.1', { type: CrystalAsk.COLLECT }));
    this._timer.timerListener = (rest, text) => {
      this._ui.labNextDew.text = rest > 0 ? `下一滴 ${text}` : '';
      if (rest <= 0) this._renderDew();
    };
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  protected override afterClose(): void {
    this._timer.stopCount();
  }

  private _renderDew(): void {
    const { _ui } = this;
    const { drops, most, rest } = SysRef.levelShareMaster.crystal.dew;
    _ui.labDew.text = `${drops}/${most}`;
    _ui.barDew.value = most ? drops / most : 0;
    _ui.btnStuff.disabled = drops < 1;
    _ui.labNextDew.text = rest ? '' : '已经满了';
    if (rest) this._timer.startCount(rest);
    else this._timer.stopCount();
  }
}
