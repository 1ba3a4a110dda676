import type { Point } from '#engine';
import { ManagerBase, PetAttrTpl, UIStage } from '#game';
import { shuxingtipsUI } from '#views';

/** Room around the text. */
const PADDING = 20;
/** From the bubble to what it explains. */
const AWAY = 10;

/** A bubble that explains an attribute. */
export class AttrTipManager extends ManagerBase<shuxingtipsUI> {
  private attrTpl: PetAttrTpl | null = null;
  private point: Pick<Point, 'x' | 'y'> = { x: 0, y: 0 };

  constructor() {
    super(shuxingtipsUI);
  }

  /** At a point of the stage. An attribute without an explanation shows none. */
  showAttrTip({ type }: { readonly type: number }, point: Pick<Point, 'x' | 'y'>): void {
    const attrTpl = PetAttrTpl.queryByID(type);
    if (!attrTpl?.attrIntro) return;
    this.attrTpl = attrTpl;
    this.point = point;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UIStage.getMe().setStagePosConfig(this._ui, { noShield: true });
    this._ui.clickNode.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { backGround, labDesc } = this._ui;
    labDesc.text = this.attrTpl?.attrIntro ?? '';
    labDesc.height = Number.NaN;
    backGround.height = Math.ceil(labDesc.textHeight) + PADDING;
    const { x, y } = this._ui.globalToLocal(this.point.x, this.point.y - backGround.height - AWAY);
    const within = (value: number, most: number): number => Math.max(0, Math.min(value, most));
    backGround.x = within(x, this._ui.width - backGround.width);
    backGround.y = within(y, this._ui.height - backGround.height);
  }
}
