/*
 * Shows a gem's score, attributes, skill and description, and below them the buttons that suit
 * where it lies. The ways of opening it end in one open call, whose flags, together with the gem's
 * holder and id, later decide the buttons. A press closes the tips first and then passes the gem
 * on to the crafting page, another panel or the gem manager. Gem and template are read anew from
 * the shown info on each press, so the handlers are bound once and serve whichever gem is open.
 */
import type { Sprite } from '#engine';
import type { GemAttrTpl } from '#game';
import {
  CardTool,
  linesOf,
  onInk,
  QualityType,
  QueryTools,
  RDBinder,
  SkillTpl,
  StrTools,
  SysRef,
  showHead,
  Texts,
  TipsBase,
} from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { baoshitipsUI } from '#views';
import { GemBreakPanel } from './GemBreakPanel';
import type { GemEntry, ShownGem } from './GemEntry';
import { gemPower, tplOf } from './GemEntry';

/** Red dot of a gem in gear: a better one is there. */
const BETTER_DOT = 235;
/** Red dot of a gem in gear: so is what refines it. */
const REFINE_DOT = 236;

/** Explains a gem, in the bag, in gear or on the crafting page, and offers what can be done with it there. */
export class GemTips extends TipsBase<baoshitipsUI, ShownGem> {
  /**
   * The entry that btnAct passes to refreshState. It has to outlive closeMe, as the handler reads
   * it after closing.
   */
  private _entry: GemEntry | null = null;

  constructor() {
    super(baoshitipsUI);
  }

  override open(info: ShownGem, attachObj: Sprite | null = null, oper = true, takeOff = false, hide = false): void {
    // Drops the entry of an earlier openInput, so that it can't be acted on from another gem's
    // tips.
    if (!takeOff) this._entry = null;
    super.open(info, attachObj, oper, takeOff, hide);
  }

  openInlaid(gem: ShownGem, { boolLev, boolShenLian }: { boolLev: boolean; boolShenLian: boolean }): void {
    // Passing false for oper rules out the bag buttons, but a worn gem keeps its own, as isWorn
    // doesn't look at that flag.
    this.open(gem, null, false);
    RDBinder.invite(this, BETTER_DOT, boolLev);
    RDBinder.invite(this, REFINE_DOT, boolShenLian);
  }

  /** One that lies in the furnace. */
  openInput(entry: GemEntry): void {
    // Set before opening; open keeps it because takeOff is true here.
    this._entry = entry;
    this.open(entry.data, null, true, true);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    RDBinder.bindRD(_ui.imgTipChange, BETTER_DOT);
    RDBinder.bindRD(_ui.imgTipGrow, REFINE_DOT);
    const leave = (act: (gem: ShownGem, tpl: GemAttrTpl) => void) => (): void => {
      // Taken before closeMe, so the action doesn't depend on what closing leaves behind. Without
      // a template the press just closes the tips.
      const { _info: gem, _tpl: tpl } = this;
      this.closeMe();
      if (tpl) act(gem, tpl);
    };
    const { gemManager, gemOperPanel } = SysRef;
    const holderOf = ({ holder }: ShownGem) => SysRef.cardEquipManager.getEquip2(holder?.id ?? 0);
    _ui.btnAct.on(
      'click',
      this,
      leave(() => this._entry && gemOperPanel.refreshState(this._entry)),
    );
    _ui.btnOff.on(
      'click',
      this,
      leave(({ holder }) => holder && gemManager.sendREQ_OUTLAY(holder.id, holder.cardonlyid)),
    );
    _ui.btnChange.on(
      'click',
      this,
      leave((gem) => {
        const gear = holderOf(gem);
        if (gear) SysRef.gemBagDerive.showMe(gear);
      }),
    );
    _ui.btnGrow.on(
      'click',
      this,
      leave((gem) => GemBreakPanel.getMe().open(gem)),
    );
    _ui.btnCom.on(
      'click',
      this,
      leave((_, tpl) => gemOperPanel.openFor(tpl)),
    );
    _ui.btnMelt.on(
      'click',
      this,
      leave((gem, tpl) => gemOperPanel.gemMelt([{ id: gem.i64Id ?? 0, tpl }])),
    );
    _ui.btnRoll.on(
      'click',
      this,
      leave((_, tpl) => gemOperPanel.gemRecast(tpl.pos)),
    );
  }

  protected override renderInfo(): void {
    const { _info: item, _tpl: tpl, _ui } = this;
    if (!tpl) return;
    const record = QueryTools.readItemTemplate({ ...item });
    showHead(_ui, record);
    _ui.labCp.text = `评分 ${groupDigits(gemPower(tpl))}`;
    _ui.listAttr.array = linesOf(tpl.allAttrs);
    this.fit(_ui.listAttr);
    // Skills without a template drop out, so the first one known is shown: if the first of two is
    // unknown, the second appears.
    const [skill] = tpl.skill.flatMap(({ dwBaseId, dwLevel }) => SkillTpl.queryByIDNLevel(dwBaseId, dwLevel) ?? []);
    _ui.boxSkill.visible = !!skill;
    if (skill) {
      const name = StrTools.getLocalText(Texts.LEVEL, [`${skill.name} ${skill.level}`]);
      _ui.labSkill.innerHTML = onInk(`{c:${QualityType.getPaleColor(skill.quality)} ${name}}{br}${skill.effDesc}`, 20);
      this.fit(_ui.labSkill);
    }
    _ui.labDesc.innerHTML = onInk(record.baseInfo.desc, 20);
    this.fit(_ui.labDesc);
    this._showButtons(item, tpl);
  }

  private get _tpl(): GemAttrTpl | null {
    const { _info: item } = this;
    return item ? tplOf(item) : null;
  }

  private _showButtons({ holder, i64Id }: ShownGem, tpl: GemAttrTpl): void {
    const { _takeOff: isInput, _ui } = this;
    const isWorn = !!holder && CardTool.getCard(holder.cardonlyid) !== null;
    // Needs an id as well, so a gem shown merely as a sample gets no bag buttons.
    const isInBag = !isInput && !holder && this._canOper && !!i64Id;
    const shown = {
      btnAct: isInput,
      btnOff: isWorn,
      btnChange: isWorn,
      btnGrow: (isWorn || isInBag) && (tpl.refineId > 0 || tpl.canBreak > 0),
      btnCom: isInBag && tpl.showID > 0,
      btnMelt: isInBag && tpl.meltItem.length > 0,
      btnRoll: isInBag && tpl.recastGem.length > 0,
    };
    // The keys of shown must be names of buttons in the view, since they are used to look them up.
    for (const [name, visible] of Object.entries(shown)) _ui[name as keyof typeof shown].visible = visible;
    // Refining wins when a template allows both, so a refineId above 0 gives 神炼 even if canBreak
    // is set.
    _ui.btnGrow.label = tpl.refineId ? '神炼' : '突破';
    _ui.boxOper.visible = !this._hide && Object.values(shown).includes(true);
  }
}
