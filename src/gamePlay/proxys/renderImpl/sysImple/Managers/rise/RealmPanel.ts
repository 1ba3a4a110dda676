import { Ease, Tween } from '#engine';
import type { Card } from '#game';
import { CardTool, ManagerBase, UIStage, YYTween } from '#game';
import { jingjieUI } from '#views';

/** Ms: the shell cracks, opens, then words come. */
const CRACK = 200;
const OPEN = 400;
const WORDS = 300;
/** How far each half goes. */
const APART = 190;
const LETTER = 120;

/** A hero has come to a new realm. */
export class RealmPanel extends ManagerBase<jingjieUI> {
  private _card: Card | null = null;

  constructor() {
    super(jingjieUI);
  }

  show(card: Card): void {
    this._card = card;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UIStage.getMe().setStagePosConfig(_ui, { noTween: true, strict4Close: true });
    _ui.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { _card: card, _ui } = this;
    if (!card) return;
    const { boxHero, boxShell, boxWords, imgHero, imgLeft, imgRight, labHero, labRealm } = _ui;
    this._rest();
    imgHero.resID = card.picture;
    labHero.text = card.Name;
    Object.assign(labRealm, { text: CardTool.getRiseTxt(card.Star), fontSize: LETTER });
    Tween.from(imgLeft, { x: imgLeft.x + APART }, OPEN, { delay: CRACK, ease: Ease.cubicOut });
    Tween.from(imgRight, { x: imgRight.x - APART }, OPEN, { delay: CRACK, ease: Ease.cubicOut });
    YYTween.shake(boxShell, 12, 0, CRACK);
    Object.assign(boxHero, { alpha: 0, scaleX: 0.8, scaleY: 0.8 });
    Tween.to(boxHero, { alpha: 1, scaleX: 1, scaleY: 1 }, OPEN, { delay: CRACK, ease: Ease.cubicOut });
    boxWords.alpha = 0;
    Tween.to(boxWords, { alpha: 1 }, WORDS, { delay: CRACK + OPEN });
  }

  protected override afterClose(): void {
    this._rest();
  }

  private _rest(): void {
    const { boxHero, boxShell, boxWords, imgLeft, imgRight } = this._ui;
    YYTween.stopShake(boxShell);
    for (const node of [boxHero, boxWords, imgLeft, imgRight]) Tween.clearAll(node);
    for (const half of [imgLeft, imgRight]) half.x = Number(half.ui.x);
  }
}
