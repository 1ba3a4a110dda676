import type { Raise } from '#game';
import { GemAttrTpl, RaisePanel, SendMsgTools, SkillTpl, SysRef } from '#game';
import { baoshitupoUI } from '#views';
import { GemBagPanel } from './GemBagPanel';
import type { GemEntry, ShownGem } from './GemEntry';
import { isSame, oneByOne, tplOf } from './GemEntry';
import { GemOper } from './GemOper';

/** Gems that breaking through uses up. */
const NEEDED = 2;
const TOO_FEW = 2122; // 所选宝石数量不足
const MOST = 2115; // 最多选择&0&枚

/** Refines a gem of the highest level, or breaks it through with two others. */
export class GemBreakPanel extends RaisePanel<ShownGem, baoshitupoUI> {
  private _chosen: readonly GemEntry[] = [];

  constructor() {
    super(baoshitupoUI);
  }

  override get holdsEdits(): boolean {
    return this._chosen.length > 0;
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      '2.6': ({ dwRet, szCmdID }) => {
        if (szCmdID !== '3.89' || dwRet) return;
        this._chosen = [];
        this.closeMe();
      },
    });
  }

  get isEnough(): boolean {
    return this._chosen.length >= NEEDED;
  }
  isInUpArr(gem: GemEntry): boolean {
    return this._chosen.some((each) => isSame(each, gem));
  }
  /** Takes it in or out; false when there is no room. */
  setInUpArr(gem: GemEntry): boolean {
    if (this.isInUpArr(gem)) this._chosen = this._chosen.filter((each) => !isSame(each, gem));
    else if (this.isEnough) {
      SendMsgTools.messageLocalText(MOST, [NEEDED]);
      return false;
    } else this._chosen = [...this._chosen, gem];
    return true;
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnFood, icnFood0, icnFood1 } = this._ui;
    const choose = (): void => GemBagPanel.getMe().showMe(this._foods, () => this.isOpen && this.renderInfo(), this);
    btnFood.on('click', this, choose);
    for (const icon of [icnFood0, icnFood1]) {
      icon.isFun = true;
      icon.clickFunc(choose);
    }
  }

  protected override preOpen(): void {
    this._chosen = [];
    super.preOpen();
  }

  protected get raise(): Raise | null {
    const { _tpl: tpl } = this;
    const next = tpl && GemAttrTpl.queryByID(tpl.refineId || Number(tpl.upId));
    if (!tpl || !next) return null;
    const [skill] = next.skill.flatMap(({ dwBaseId, dwLevel }) => SkillTpl.queryByIDNLevel(dwBaseId, dwLevel) ?? []);
    const [dwBaseId, dwCount] = tpl.refineCost;
    return {
      thing: { dwBaseId: tpl.dwBaseId, dwCount: 1 },
      level: tpl.refineId ? '未神炼' : '神炼',
      next: tpl.refineId ? '神炼' : '突破',
      attrs: tpl.allAttrs,
      nextAttrs: next.allAttrs,
      note: skill ? `${skill.name} ${skill.level}：${skill.effDesc}` : '',
      costs: tpl.refineId ? [{ dwBaseId, dwCount }] : tpl.upBreakCost,
    };
  }

  protected override renderInfo(): void {
    super.renderInfo();
    const { _tpl: tpl, _ui } = this;
    if (!tpl) return;
    // What was used elsewhere makes room for others.
    const foods = this._foods;
    this._chosen = this._chosen.filter((gem) => foods.some((each) => isSame(each, gem)));
    _ui.boxFood.visible = !tpl.refineId;
    const { lev = 0 } = GemAttrTpl.queryByID(Number(tpl.upItemCost[0])) ?? {};
    _ui.labFood.text = `用掉两枚${lev}级宝石`;
    _ui.labTitle.text = _ui.btnRaise.label = tpl.refineId ? '神炼' : '突破';
    for (const i of [0, 1] as const) _ui[`icnFood${i}`].dataSource = this._chosen[i]?.data ?? null;
  }

  protected ask(): void {
    const { _info: gem, _tpl: tpl } = this;
    const id = gem.holder?.id ?? gem.i64Id ?? 0;
    if (tpl?.refineId) SysRef.gemManager.operate(GemOper.REFINE, [id]);
    else if (!this.isEnough) SendMsgTools.messageLocalText(TOO_FEW);
    else SysRef.gemManager.operate(GemOper.BREAK, [id, ...this._chosen.map(({ data }) => data.i64Id)]);
  }

  private get _tpl(): GemAttrTpl | null {
    return this._info ? tplOf(this._info) : null;
  }

  private get _foods(): readonly GemEntry[] {
    const ids = this._tpl?.upItemCost ?? [];
    return oneByOne(SysRef.gemManager.getGemBag().filter(({ tpl }) => ids.includes(`${tpl.id}`)));
  }
}
