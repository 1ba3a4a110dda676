import type { Sprite } from '#engine';
import { Box, create, Label, Picture, Tween, timer } from '#engine';
import { SkillTpl } from '../../logicImpl/types/tpl/SkillTpl';
import type { ActorBase } from './ActorBase';

/** From the middle of the actor to a word. */
const ASIDE = 50;
const BUBBLE = 229;
/** Beside the words. */
const SIDE = 14;
const ABOVE = 12;
/** The tip of the bubble is below the words. */
const BELOW = 38;

/** What shows around an actor for a while: its words, what befalls it, and whose it is. */
export class ActorSigns {
  private _bubble: Sprite | null = null;
  private _words: Label | null = null;
  private _owned: Sprite | null = null;

  constructor(private readonly _actor: ActorBase) {}

  /** The word of a state. */
  stateFlyWord(picture: string): void {
    this._flyWord(picture, ASIDE);
  }

  /** The word of a skill that works by itself. */
  passiveSkillNotice({ statusid }: { readonly statusid: number }): void {
    this._flyWord(SkillTpl.queryByIDNLevel(statusid, 1)?.castWord ?? '', -ASIDE);
  }

  private _flyWord(picture: string, x: number): void {
    if (!picture || picture === '0') return;
    const skin = `icon/${picture.endsWith('.png') ? picture : `${picture}.png`}`;
    const y = -this._actor.bodyHeight - 10;
    const word = create(Picture, { skin, x, y, anchorX: 0.5, anchorY: 0.5, alpha: 0 });
    this._actor.addChild(word);
    Tween.to(word, { alpha: 1, scaleX: 1.5, scaleY: 1.5 }, 200);
    Tween.to(word, { scaleX: 1, scaleY: 1 }, 100, { delay: 200 });
    Tween.to(word, { y: y + 100, alpha: 0 }, 300, { delay: 2300, complete: () => word.destroy() });
  }

  /** Marks a boss that belongs to the player. */
  bossOwnerChange(isOwned: boolean): void {
    if (!isOwned) {
      this._owned?.destroy();
      this._owned = null;
      return;
    }
    if (this._owned) return;
    // Above the name.
    const y = -this._actor.bodyHeight - 95;
    const look = { skin: 'icon/art_guishu.png', width: 53, height: 53, x: -26.5, y: y - 20 };
    this._owned = this._actor.addChild(create(Picture, look));
    Tween.to(this._owned, { y }, 300);
  }

  /** Something else than words takes the place of the bubble. */
  chat(message: string | Sprite): void {
    if (typeof message !== 'string') {
      this._endChat();
      this._actor.addChild(message);
      return;
    }
    const bubble = this._bubble ?? this._makeBubble();
    const words = this._words!;
    words.text = message;
    const height = words.height + ABOVE + BELOW;
    for (const part of [bubble, bubble.children[0]]) part.height = height;
    Object.assign(bubble, { pivotY: height / 2, y: -this._actor.bodyHeight - height / 2 + 150 });
    timer.once(3000, this, this._endChat);
  }

  private _makeBubble(): Sprite {
    const bubble = this._actor.addChild(new Box());
    this._bubble = bubble;
    Object.assign(bubble, { width: BUBBLE, pivotX: BUBBLE / 2, mouseEnabled: false });
    bubble.addChild(create(Picture, { skin: 'ui/code/bg_qipao.png', sizeGrid: '24,40,40,72', width: BUBBLE }));
    const look = { x: SIDE, y: ABOVE, width: BUBBLE - 2 * SIDE, wordWrap: true, fontSize: 18, color: '#242E3A' };
    this._words = bubble.addChild(create(Label, look));
    Object.assign(bubble, { scaleX: 0, scaleY: 0, alpha: 0.5 });
    Tween.to(bubble, { scaleX: 1, scaleY: 1, alpha: 1 }, 200);
    return bubble;
  }

  private _endChat(): void {
    timer.clear(this, this._endChat);
    this._bubble?.destroy();
    this._bubble = this._words = null;
  }
}
