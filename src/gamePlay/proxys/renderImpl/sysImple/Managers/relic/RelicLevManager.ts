import { timer } from '#engine';
import type { AttrPair } from '#game';
import { AttrType, leadToMissing, ManagerBase, RDBinder, RDType, SendMsgTools, StrTools, SysRef, TabNav } from '#game';
import { shenqi2UI } from '#views';
import { giftsOf } from './Relics';
import { Grade, levelAttrs } from './relicRules';
import type { RelicAttr } from './runtime/RelicAttrCell';
import { costsOf } from './stepCost';
import { RelicUpTpl } from './tpl/RelicUpTpl';

const LEVEL_DOT = 700001;
const STOP = 2105; // 停止升级
const START = 2106; // 自动升级
/** Kinds of growth that change what is shown here: all, levels, what is fused in. */
const kinds: readonly number[] = [-1, 0, 5];
/** Ms between two automatic steps. */
const PACE = 100;

/** The first page of the relics: levels, one step at a time or until the next one is reached. */
export class RelicLevManager extends ManagerBase<shenqi2UI> {
  private _autoUp = false;
  private _before: readonly AttrPair[] = [];

  constructor() {
    super(shenqi2UI);
  }

  protected override initManager(): void {
    TabNav.addCoInfo('tabRelicOper', 0, this, 'boxLev', null, SysRef.relicManager);
    this.followOpen({
      updateIndex: () => {
        this.autoUp = false;
        this._before = [];
        this._render();
      },
      updateSubSys: ({ type }) => kinds.includes(type) && this._grown(),
      updateBagWealth: this._render,
      itemCmdUpdateBagItem: this._render,
    });
  }

  /** Goes on by itself until the level rises, something fails, or the player looks elsewhere. */
  get autoUp(): boolean {
    return this._autoUp;
  }
  set autoUp(on: boolean) {
    this._autoUp = on;
    if (!on) timer.clear(this, this.reqLevUp);
    if (!this.isOpen) return;
    const { btnLevUp, btnLevUpAll } = this._ui;
    btnLevUp.disabled = on;
    btnLevUpAll.label = StrTools.getLocalText(on ? STOP : START);
  }

  reqLevUp(): void {
    const { CurrRelic: relic } = SysRef.relicManager;
    const row = relic && RelicUpTpl.of(relic.index, relic.lev);
    if (row) leadToMissing(costsOf(row));
    this.sendRpcNotice('3.52', { index: SysRef.relicManager.CurrIndex, gradetype: Grade.LEVEL });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    _ui.btnLevUp.on('click', this, this.reqLevUp);
    _ui.btnLevUpAll.on('click', this, () => {
      this.autoUp = !this._autoUp;
      if (this._autoUp) this.reqLevUp();
    });
  }

  protected override afterOpen(): void {
    this.autoUp = false;
    this._before = [];
    this._render();
  }

  protected override afterClose(): void {
    this.autoUp = false;
  }

  private _grown(): void {
    const before = this._before;
    this._render();
    const gains = this._before
      .map(({ type, value }) => ({ type, value: value - (before.find((attr) => attr.type === type)?.value ?? value) }))
      .filter(({ value }) => value);
    if (gains[0]?.value > 0) SendMsgTools.messageAttrs(gains);
    if (this._autoUp) timer.once(PACE, this, this.reqLevUp);
  }

  private _render(): void {
    const { _ui } = this;
    const { relicManager } = SysRef;
    const { CurrRelic: relic } = relicManager;
    const row = relic && RelicUpTpl.of(relic.index, relic.lev);
    if (!relic || !row) return;
    const isTop = !RelicUpTpl.of(relic.index, relic.lev + 1);
    const attrs = levelAttrs(relic, giftsOf(relic));
    const inner = relicManager.getData(relic.fusionindex);
    const more = AttrType.toDic(inner ? relicManager.attrsOf(inner) : []);
    _ui.listAttrLev.array = attrs.map(
      (attr): RelicAttr => ({
        ...attr,
        labSub: more[attr.type] ? `+${AttrType.toStr(attr.type, more[attr.type].value)}` : '',
      }),
    );
    this._before = attrs;
    _ui.barExp.visible = !isTop;
    _ui.barExp.value = relic.exp / row.maxExp || 0;
    _ui.labExp.text = `${relic.exp}/${row.maxExp}`;
    _ui.labFull.visible = isTop;
    _ui.boxBtn.visible = !isTop;
    const [coin] = row.cost2;
    _ui.boxCost.visible = !isTop;
    _ui.boxCost1.setItem(row.cost1);
    if (coin) _ui.boxCost2.setItem(coin);
  }

  /** On this page's tab for the relic that is shown, on the battle's button for the one that fights. */
  checkTip(): void {
    const { relicManager } = SysRef;
    const isOpen = SysRef.funcopenManager.sysAvailable(relicManager.FUN_ID);
    RDBinder.invite(this, LEVEL_DOT, isOpen && relicManager.dotsOf(relicManager.CurrIndex)[0]);
    RDBinder.invite(this, RDType.RELICS, isOpen && relicManager.dotsOf(SysRef.cardFormatManager.StageRelic)[0]);
  }
}
