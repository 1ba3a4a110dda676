/*
 * Fills a tip from one item record and lets the player go on to strengthen, reroll or raise that
 * piece. The base class holds the record as _info, from which renderInfo draws everything, while
 * the buttons hand the same record to the next window. Attributes, skill and price row are looked
 * up from the record on each drawing.
 */
import type { Sprite } from '#engine';
import type { ItemRecord } from '#game';
import { AttrType, linesOf, onInk, showHead, TipsBase } from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { shenzhuangtipsUI } from '#views';
import { attrsOf, FIRST, skillRow } from './piece';
import { SZIntensTip } from './SZIntensTip';
import { SZRiseTip } from './SZRiseTip';
import { SZRollTip } from './SZRollTip';
import { SZTpl } from './SZTpl';

/** Explains a piece of divine gear, and offers what can be done with it. */
export class SZTips extends TipsBase<shenzhuangtipsUI, ItemRecord> {
  constructor() {
    super(shenzhuangtipsUI);
  }

  /** Cells also say which function they belong to. */
  override open(
    piece: ItemRecord,
    attachObj: Sprite | null = null,
    oper = true,
    _function: boolean | number = false,
    hide = false,
  ): void {
    // The function given by the caller stops here: the base class is told false.
    super.open(piece, attachObj, oper, false, hide);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnIntens, btnRise, btnRoll } = this._ui;
    const leave = (go: (piece: ItemRecord) => void) => (): void => {
      this.closeMe();
      // Read at the click and after closing, so _info must outlive closeMe.
      go(this._info);
    };
    btnIntens.on(
      'click',
      this,
      leave((piece) => SZIntensTip.getMe().open(piece)),
    );
    btnRoll.on(
      'click',
      this,
      leave((piece) => SZRollTip.getMe().open(piece)),
    );
    btnRise.on(
      'click',
      this,
      leave((piece) => SZRiseTip.getMe().open(piece)),
    );
  }

  protected override renderInfo(): void {
    const { _info: piece, _ui } = this;
    const row = SZTpl.queryByID(piece.dwBaseId);
    showHead(_ui, piece);
    _ui.labLevel.text = `${piece.swlev ?? 0}级 · 最高到过${piece.swhislev ?? 0}级`;
    _ui.labCp.text = `评分 ${groupDigits(AttrType.getCPByAttrs(attrsOf(piece)))}`;
    // Types from 900 up count in the score above but get no line of their own.
    _ui.listAttr.array = linesOf(attrsOf(piece).filter(({ type }) => type < 900));
    this.fit(_ui.listAttr);
    const skill = skillRow(piece.swskillinfo);
    _ui.labSkill.innerHTML = onInk(skill ? `{c:#FFD16D ${skill.name}}{br}${skill.effDesc}` : '还没有技能', 20);
    this.fit(_ui.labSkill);
    _ui.labDesc.innerHTML = onInk(piece.baseInfo.desc, 20);
    this.fit(_ui.labDesc);
    // A record without an id, or with 0, is only a sample of its kind and gets no buttons.
    const isOwn = !!Number(piece.i64Id) && (piece.equipInfo?.index ?? 0) >= FIRST;
    _ui.boxOper.visible = this._canOper && isOwn;
    _ui.btnRise.visible = !!row?.riseItem;
  }
}
