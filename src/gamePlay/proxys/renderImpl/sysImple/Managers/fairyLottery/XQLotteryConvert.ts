import { localStore } from '#engine';
import {
  CoinIcon,
  ItemTips,
  ItemTool,
  ManagerBase,
  MyLogicData,
  QueryTools,
  SendMsgTools,
  StrTools,
  TplTable,
  UIStage,
} from '#game';
import type { pbXianQiConvert } from '#netData';
import { xianshizi111UI } from '#views';
import { XQLotteryConvertTpl } from './XQLotteryConvertTpl';

/** After these the chosen artifact is no longer there. */
const GONE = [0, 4, 5];
const NOTHING = [0];

/** Exchanges fairy artifacts. Which one the player would give for each is remembered on the device. */
export class XQLotteryConvert extends ManagerBase<xianshizi111UI> {
  constructor() {
    super(xianshizi111UI);
  }

  protected override initManager(): void {
    this.follow({ '2.147': this._answered, '28.29': this.closeMe });
    this.followOpen({ itemCmdUpdateBagItem: this._render });
  }

  /** The place of the chosen artifact in its row, from 1 on; 0 for none. */
  getVal(type: number): readonly number[] {
    const value = this._choices[type];
    return Array.isArray(value) && Number.isInteger(value[0]) ? value : NOTHING;
  }

  setVal(type: number, value: readonly number[]): void {
    localStore.setJSON(this._key, { ...this._choices, [type]: value });
    if (this.isOpen) this._render();
  }

  private get _key(): string {
    return `XQLotteryConvert${MyLogicData.roleOnlyId}`;
  }
  private get _choices(): Readonly<Record<string, unknown>> {
    return { ...(localStore.getJSON(this._key) as object | null) };
  }

  private get _rows(): readonly XQLotteryConvertTpl[] {
    return TplTable.getTbl(XQLotteryConvertTpl).getFlattenList();
  }
  /** All exchanges take the same one. */
  private get _material(): number {
    return ItemTool.splitAsItems(this._rows[0]?.fixedMaterial ?? '')[0]?.dwBaseId ?? 0;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.boxCost.on('click', this, () => ItemTips.getMe().openId(this._material));
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { imgIcon, labCnt, listCusGoods } = this._ui;
    listCusGoods.array = this._rows;
    imgIcon.getComponent(CoinIcon).itemID = this._material;
    labCnt.text = StrTools.getCurrencyStr(QueryTools.getItemCountByID(this._material));
  }

  private _answered({ errcode, type }: pbXianQiConvert): void {
    SendMsgTools.msgByOper('2.147', errcode);
    if (GONE.includes(errcode)) this.setVal(type, NOTHING);
  }
}
