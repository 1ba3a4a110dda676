import type { ItemRecord, Raise } from '#game';
import { IntroPanel, QueryTools, RaisePanel, StrTools, SysRef, Texts } from '#game';
import { shenzhuang4UI } from '#views';
import { levelTrack } from './levelTrack';
import { attrsOf } from './piece';
import { SZIntenTpl } from './SZIntenTpl';

const RULES = 1170; // 1. 强化和升阶会提升神装的属性。 2. 重铸更换词条，感悟更换技能，保存后才会…

/** Intensifies a piece: a step may fail, and cost a level if no charm is used. What was reached once keeps its gifts. */
export class SZIntensTip extends RaisePanel<ItemRecord, shenzhuang4UI> {
  constructor() {
    super(shenzhuang4UI);
  }

  override beforeOpen(): boolean {
    return SysRef.szManager.isOpenFun(true);
  }
  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }
  protected override afterClose(): void {
    super.afterClose();
    this._ui.checkItem1.selected = false;
  }

  setBtnEnable(): void {
    this._ui.btnRaise.disabled = false;
  }
  /** The server has answered. */
  changed(piece: ItemRecord): void {
    const rose = (piece.swlev ?? 0) > (this._info.swlev ?? 0);
    this.open(piece);
    if (rose) this.shine();
  }

  protected get raise(): Raise | null {
    const { _info: piece } = this;
    const { dwBaseId, swhislev = 0, swlev = 0 } = piece;
    const row = SZIntenTpl.of(dwBaseId, swhislev);
    const next = SZIntenTpl.of(dwBaseId, swlev + 1);
    const later = { ...piece, swhislev: Math.max(swhislev, swlev + 1) };
    const shown = (of: ItemRecord) => attrsOf(of).filter(({ type }) => type < 900);
    return {
      thing: piece,
      level: `${swlev}级`,
      attrs: shown(piece),
      ...(next && {
        next: `${swlev + 1}级`,
        nextAttrs: shown(later),
        // What was reached once still counts.
        later: `${swhislev + 1}级再涨`,
        costs: [...(row?.costItem ?? []), ...(row?.costCoin ?? [])],
        note: SZIntenTpl.of(dwBaseId, swlev)?.oppoDesc,
      }),
    };
  }

  protected override renderInfo(): void {
    super.renderInfo();
    const { _info: piece, _ui } = this;
    const { dwBaseId, swhislev = 0, swlev = 0 } = piece;
    _ui.labHisLev.text = swhislev > swlev ? `曾到${swhislev}级` : '';
    _ui.listLev.array = levelTrack(swlev, swhislev);
    _ui.btnRaise.disabled = false;
    const [charm] = SZIntenTpl.of(dwBaseId, swlev)?.intenDef ?? [];
    _ui.boxNewItem.visible = charm !== undefined;
    if (!charm) _ui.checkItem1.selected = false;
    else {
      const { name } = QueryTools.readItemTemplate({ ...charm }).baseInfo;
      _ui.boxItem1.dataSource = { dwBaseId: charm.dwBaseId, dwCount: 1 };
      const held = QueryTools.getItemCountByID(charm.dwBaseId);
      _ui.labDef.text = `${StrTools.getLocalText(Texts.USE)}${name} ${held}/${charm.dwCount}`;
    }
  }

  protected ask(): void {
    this._ui.btnRaise.disabled = true;
    SysRef.szManager.reqIntens(this._info.i64Id, this._ui.checkItem1.selected);
  }
}
