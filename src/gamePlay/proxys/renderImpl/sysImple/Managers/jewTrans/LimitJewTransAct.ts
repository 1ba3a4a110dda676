import type { ItemRecord, Reply } from '#game';
import { FuncOpenTpl, GamePlayTpl, IntroPanel, ItemGetPanel, MyLogicData, SendMsgTools } from '#game';
import { xianshizi9UI } from '#views';
import { JewelExchange } from './JewelExchange';
import { JewTargetTip } from './JewTargetTip';

const TAB = 66;
const TARGET = 481; // 限时异宝转移的目标异宝
const TREASURES = 49;
const NO_COPY = 639; // 没有可转换的&0&
const RULES = 1120; // 1. 选择一件异宝，将等级转移到目标异宝上。 2. 转移后，原来的异宝恢复初始等…

/** The level of an old treasure goes to a new one. */
export class LimitJewTransAct extends JewelExchange<xianshizi9UI> {
  constructor() {
    super(TAB, xianshizi9UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '28.93': this._moved });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    for (const button of [_ui.btnBag, _ui.boxSource]) button.on('click', this, this._pickSource);
    _ui.boxTarget.on('click', this, () => this.explain(this._targetID, this.source?.param1));
    _ui.btnTrans.on('click', this, this._move);
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  private get _targetID(): number {
    return GamePlayTpl.queryValueByID(TARGET);
  }
  /** Copies of the bag that have no level yet. */
  private get _copies(): readonly ItemRecord[] {
    return this.treasures.filter(({ dwBaseId, param1 }) => dwBaseId === this._targetID && !param1);
  }

  protected override renderPanel(): void {
    const { _targetID: target, _ui, source } = this;
    this.draw(0, source?.dwBaseId ?? 0, source?.param1 ?? 0);
    this.draw(1, target, source?.param1 ?? 0);
    _ui.boxCost.visible = _ui.btnTrans.visible = !!source;
    _ui.btnBag.visible = !source;
    if (source) _ui.boxCost.setItem(this.price);
    this.showWaiting(this._raised);
    _ui.labCopies.text = `未强化的同名异宝 ${this._copies.length}/1`;
  }

  private _pickSource(): void {
    const func = (item: ItemRecord): void => this.give(item);
    JewTargetTip.getMe().open({ title: '选择要传功的异宝', items: this._raised, select: this._select, func });
  }

  protected override give({ i64Id }: ItemRecord): void {
    this._select = i64Id;
    this.renderPanel();
  }

  /** Those with a level to hand on. */
  private get _raised(): readonly ItemRecord[] {
    return this.treasures.filter(({ dwBaseId, param1 = 0 }) => param1 > 0 && dwBaseId !== this._targetID);
  }

  private _move(): void {
    const { price } = this;
    const [copy] = this._copies;
    if (!copy) SendMsgTools.messageLocalText(NO_COPY, [FuncOpenTpl.queryByID(TREASURES)?.funcName ?? '']);
    else if (!MyLogicData.isNotEnough([price], true))
      this.sendRpcNotice('28.93', { srcitemonlyid: this._select, targetitemonlyid: copy.i64Id });
  }

  private _moved({ errcode, srcitemnewlev, srcitemonlyid, taritemnewlev, targetitemonlyid }: Reply<'28.93'>): void {
    SendMsgTools.msgByOper('28.93', errcode);
    if (errcode) return;
    const levels = [
      [srcitemonlyid, srcitemnewlev],
      [targetitemonlyid, taritemnewlev],
    ] as const;
    const { bag } = MyLogicData.data;
    const changed = levels.flatMap(([id, param1]) => {
      const item = bag.items[`${id}`];
      return item ? { ...item, param1 } : [];
    });
    // The answer alone tells of the levels.
    for (const item of changed) bag.put(item);
    this._select = 0;
    ItemGetPanel.showPanel(changed.map((item) => ({ ...item, jewIntens: item.param1 })));
    this.renderPanel();
  }
}
