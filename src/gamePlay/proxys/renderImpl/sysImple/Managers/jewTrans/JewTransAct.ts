import type { ItemRecord, Reply } from '#game';
import {
  ActivityMainTpl,
  ActivitySubTpl,
  FuncOpenTpl,
  IntroPanel,
  MyLogicData,
  NetUtils,
  QueryTools,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  TplTable,
  turnInto,
} from '#game';
import { xianshizi2UI } from '#views';
import { JewelExchange } from './JewelExchange';
import { JewelOwnerTpl } from './JewelOwnerTpl';
import { JewelTransTpl } from './JewelTransTpl';
import { JewTargetTip } from './JewTargetTip';

const TAB = 46;
const TREASURES = 49;
const SAME = 637; // &0&不能转换为相同的种类
const PACKS = 638; // 转换礼包
const RULES = 1065; // 1. 选择一件异宝，转换为品质相同的另一件。 2. 转换后保留原来的等级；重置或…
const CHANGED = 50028;

/** A treasure turns into another one and keeps its level, if the player likes the result. */
export class JewTransAct extends JewelExchange<xianshizi2UI> {
  /** What was changed and isn't settled yet. */
  private _trans: Reply<'28.69'> | null = null;
  /** The kind that it is to become. */
  private _select2 = 0;
  /** The player wants the result. */
  private _keeps = false;

  constructor() {
    super(TAB, xianshizi2UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.69': this._told });
    this.followOpen({ rechargechanged: this.checkTip });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.btnBag.on('click', this, () => (this.source ? this._pickTarget() : this._pickSource()));
    _ui.boxSource.on('click', this, this._pickSource);
    _ui.boxTarget.on('click', this, this._pickTarget);
    _ui.btnTrans.on('click', this, () => {
      this.sendRpcNotice('28.70', { itemOnlyId: this._select, targetId: this._select2 });
      // The server refuses it, and the packs bring more.
      if (MyLogicData.isNotEnough([this.price])) this.openGift();
    });
    _ui.btnCancel.on('click', this, () => this._settle(false));
    _ui.btnDone.on('click', this, () => this._settle(true));
    _ui.btnGift.on('click', this, this.openGift);
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override renderPanel(): void {
    const { _trans: trans, _ui } = this;
    if (trans) this._select = trans.itemOnlyId;
    const { source } = this;
    const level = source?.param1 ?? 0;
    const target = trans?.tarItemBaseId || this._select2;
    this.draw(0, source?.dwBaseId ?? 0, level);
    this.draw(1, target, level);
    _ui.boxDone.visible = !!trans;
    _ui.boxTrans.visible = !trans;
    const isReady = !!source && target > 0;
    _ui.boxCost.visible = _ui.btnTrans.visible = isReady;
    _ui.btnBag.visible = !isReady;
    _ui.btnBag.label = source ? '选想换的' : `${_ui.btnBag.ui.label}`;
    if (source) _ui.boxCost.setItem(this.price);
    this.showWaiting(trans ? [] : this.treasures);
  }

  private _settle(keeps: boolean): void {
    this._keeps = keeps;
    this.sendRpcNotice('28.71', { giveup: !keeps });
  }

  private _told(body: Reply<'28.69'>): void {
    const isNew = body.tarItemBaseId > 0 && body.tarItemBaseId !== this._trans?.tarItemBaseId;
    const isSettled = !!this._trans && !Number(body.itemOnlyId);
    const made = isSettled && this._keeps ? JewelOwnerTpl.queryByID(this._trans!.tarItemBaseId) : null;
    this._trans = Number(body.itemOnlyId) ? body : null;
    // What was only chosen stays so.
    if (isSettled) this._select = this._select2 = 0;
    this._keeps = false;
    if (!this.isOpen) return;
    this.renderPanel();
    if (made) SendMsgTools.message(`${made.name}留下了`);
    if (!isNew) return;
    ResGetTools.playSkEffect(this._ui.boxEff, CHANGED, 'texiao');
    turnInto(this._ui.imgThing0, this._ui.imgThing1);
  }

  private _pickSource(): void {
    if (this._trans) return;
    JewTargetTip.getMe().open({
      title: '选择要易主的异宝',
      items: this.treasures,
      select: this._select,
      func: (item) => this.give(item),
    });
  }

  protected override give({ dwBaseId, i64Id }: ItemRecord): void {
    if (dwBaseId === this._select2)
      SendMsgTools.messageLocalText(SAME, [FuncOpenTpl.queryByID(TREASURES)?.funcName ?? '']);
    else {
      this._select = i64Id;
      if (JewelTransTpl.queryByItem(dwBaseId)?.type !== JewelTransTpl.queryByItem(this._select2)?.type)
        this._select2 = 0;
    }
    this.renderPanel();
  }

  private _pickTarget(): void {
    if (this._trans) {
      this.explain(this._trans.tarItemBaseId);
      return;
    }
    const own = JewelTransTpl.queryByItem(this.source?.dwBaseId ?? 0);
    // Without a source all are there to see.
    const kinds = JewelTransTpl.all().filter(
      ({ itemID, type }) => !own || (itemID !== own.itemID && type === own.type),
    );
    JewTargetTip.getMe().open({
      title: '选择想换成的异宝',
      select: this._select2,
      items: kinds.map(({ itemID: dwBaseId }) => QueryTools.readItemTemplate({ dwBaseId, dwCount: 1 })),
      func: ({ dwBaseId }) => {
        this._select2 = dwBaseId;
        this.renderPanel();
      },
    });
  }

  /** They have an entry of their own, without a tab. */
  private get _packs(): readonly number[] {
    const entry = TplTable.getTbl(ActivityMainTpl).getFirstTplInfo({ hook: this._mainTpl?.mainID ?? 0 });
    return entry ? (ActivitySubTpl.queryByMainID(entry.mainID)[0]?.desc ?? '').split('|').map(Number) : [];
  }

  protected override checkTip(): void {
    this.lightPacks(this._ui.imgTipGift, this._packs);
  }

  openGift(): void {
    const ids = this._packs;
    if (!ids.some(Boolean)) {
      const { mainID } = this._mainTpl ?? {};
      NetUtils.submitErrorInfo(`报错日志 : JewTransAct-openGift-subTpl为空:\n${mainID} ${this.MAIN_TYPE} ${TAB}`, true);
    }
    SysRef.activityMan.openRMBPanel(ids, StrTools.getLocalText(PACKS));
  }
}
