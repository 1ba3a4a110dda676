import type { Sprite } from '#engine';
import { Ease, Tween } from '#engine';
import type { Card } from '#game';
import { CardTool, ManagerBase, SendMsgTools, UIStage, YYTween } from '#game';
import { single } from '#src/kelto/framework/single';
import { jingjieUI } from '#views';
import { RiseBook } from './RiseBook';
import { gainsOf } from './riseGains';

/** Ms: the shell cracks, opens, then words come. */
const CRACK = 200;
const OPEN = 400;
const WORDS = 300;
/** How far each half goes. */
const APART = 190;
const LETTER = 124;
const SEAL_ROOM = 20;
/** How far pieces of the shell fly. */
const FLUNG = 400;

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
    // What it has cost is told afterwards.
    SendMsgTools.pause = true;
    const { boxHero, boxShards, boxShell, boxWords, imgHero, imgLeft, imgRight } = _ui;
    this._rest();
    imgHero.resID = card.picture;
    this._write(card);
    for (const [half, side] of [
      [imgLeft, -1],
      [imgRight, 1],
    ] as const) {
      const { x } = half;
      half.x = x - side * APART;
      Tween.to(half, { x }, OPEN, { delay: CRACK, ease: Ease.cubicOut });
    }
    YYTween.shake(boxShell, 12, 0, CRACK);
    for (const [i, shard] of boxShards.children.entries()) this._fling(shard, i / boxShards.children.length);
    Object.assign(boxHero, { alpha: 0, scaleX: 0.8, scaleY: 0.8 });
    Tween.to(boxHero, { alpha: 1, scaleX: 1, scaleY: 1 }, OPEN, { delay: CRACK, ease: Ease.cubicOut });
    boxWords.alpha = 0;
    Tween.to(boxWords, { alpha: 1 }, WORDS, { delay: CRACK + OPEN });
  }

  protected override afterClose(): void {
    SendMsgTools.pause = false;
    this._rest();
  }

  /** The realm, a character a line, the hero's name as its seal, and how much further it can rise. */
  private _write(card: Card): void {
    const { labCap, labHero, labRealm } = this._ui;
    const steps = single(RiseBook).stepsOf(card.CardID);
    const last = steps.at(-1);
    labCap.text = last ? `登完${steps.length}步，等级上限可达${gainsOf(card, last, steps)[0].value}` : '';
    const realm = CardTool.getRiseTxt(card.Star);
    const height = LETTER * realm.length;
    Object.assign(labRealm, { text: realm, fontSize: LETTER, leading: 0, height });
    Object.assign(labHero, { text: card.Name, leading: 0, height: labHero.fontSize * card.Name.length + SEAL_ROOM });
    labHero.y = labRealm.y + height + SEAL_ROOM;
  }

  /** A piece of the shell flies off, once around it all the way of `share`, and hangs in the air. */
  private _fling(shard: Sprite, share: number): void {
    const angle = share * 2 * Math.PI;
    // They fly unevenly far and are unevenly large.
    const chance = (share * 37) % 1;
    const size = 0.45 + chance * 0.7;
    const far = FLUNG * (0.7 + 0.5 * chance);
    Object.assign(shard, { alpha: 0, x: 0, y: 0, scaleX: size, scaleY: size, rotation: 0 });
    const there = { x: Math.cos(angle) * far * 0.8, y: Math.sin(angle) * far, rotation: 300 * chance - 150 };
    Tween.to(shard, { ...there, alpha: 1 }, OPEN * 1.5, { delay: CRACK, ease: Ease.cubicOut });
  }

  private _rest(): void {
    const { boxHero, boxShards, boxShell, boxWords, imgLeft, imgRight } = this._ui;
    YYTween.stopShake(boxShell);
    for (const node of [boxHero, boxWords, imgLeft, imgRight, ...boxShards.children]) Tween.clearAll(node);
    for (const half of [imgLeft, imgRight]) half.x = Number(half.ui.x);
  }
}
