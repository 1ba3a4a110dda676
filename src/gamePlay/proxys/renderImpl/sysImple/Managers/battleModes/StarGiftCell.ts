import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { GoalProgressComp } from '#src/script/GoalProgressComp';
import { ItemTool } from '../item/ItemTool';
import type { ClaimState } from './starGifts';
import { Claim } from './starGifts';

/** What so many stars give. */
export interface StarGift {
  /** Markup. */
  readonly words: string;
  readonly hint?: string;
  /** Won so far, and needed. */
  readonly stars: number;
  readonly need: number;
  /** "701001_500|206006_1" */
  readonly rwd: string;
  readonly state: ClaimState;
  claim(): void;
  /** Where the stars that lack are won; without it the button only says so. */
  go?(): void;
}

/** A row of `StarGifts`. */
export abstract class StarGiftCell<T = unknown> extends Box<T> {
  private _gift: StarGift | null = null;

  protected abstract giftOf(entry: T): StarGift;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btn.on('click', this, () => {
      if (this._gift?.state === Claim.DUE) this._gift.claim();
      else this._gift?.go?.();
    });
  }

  override set dataSource(entry: T) {
    super.dataSource = entry;
    if (!entry) return;
    const gift = this.giftOf(entry);
    this._gift = gift;
    const isDue = gift.state === Claim.DUE;
    const button = this.nodes.btn;
    button.visible = gift.state !== Claim.GOT;
    button.disabled = !isDue && !gift.go;
    button.label = isDue
      ? StrTools.getLocalText(Texts.CLAIM)
      : gift.go
        ? '前往'
        : StrTools.getLocalText(Texts.NOT_REACHED);
    this.nodes.finish.visible = gift.state === Claim.GOT;
    this.nodes.desc.innerHTML = StrTools.formatHTML(gift.words, '#242424', 22);
    const hint = this.nodes.hint;
    if (hint) hint.innerHTML = StrTools.formatHTML(gift.hint ?? '', '#5A5A5A', 20);
    const progress = this.nodes.boxProgress.getComponent(GoalProgressComp);
    progress.setProgress(gift.stars, gift.need, { overflow: true });
    this.nodes.rwd.array = ItemTool.splitAsItems(gift.rwd).map((ctn) => ({ ctn }));
  }
}
