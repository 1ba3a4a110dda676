import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { StrTools, Texts } from '#game';

/** A reward for meeting a hero, as the player stands with it. */
export interface HeroGift {
  readonly id: number;
  /** Gifts come in rounds. */
  readonly round: number;
  readonly desc: string;
  readonly rwd: readonly ItemEntry[];
  /** The hero's card. */
  readonly pic: string;
  readonly count: number;
  readonly need: number;
  readonly hasGot: boolean;
  /** The paid side is open: without it nothing can be claimed here. */
  readonly isPay: boolean;
  claim(): void;
}

const NOT_YET = 64668000; // 未达成
const AFTER_PURCHASE = 64906015; // 买后可领

/** What a gift's button says. */
function stateOf({ count, hasGot, isPay, need }: HeroGift): string {
  if (hasGot) return StrTools.getLocalText(Texts.CLAIMED);
  if (count < need) return StrTools.getLocalText(NOT_YET);
  return StrTools.getLocalText(isPay ? Texts.CLAIM : AFTER_PURCHASE);
}

export const isGiftOpen = ({ count, hasGot, isPay, need }: HeroGift): boolean => isPay && !hasGot && count >= need;

export class HeroGiftCell extends Box<HeroGift> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, () => this.dataSource.claim());
  }

  override set dataSource(gift: HeroGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { count, desc, need, pic, rwd } = gift;
    const [story, task = ''] = desc.split('：');
    this.nodes.labDesc.text = story;
    this.nodes.labTask.text = `${task}(${Math.min(count, need)}/${need})`;
    this.nodes.imgHero.resID = `${pic.replace('card', 'hero')}.png`;
    this.nodes.rwds.array = [...rwd];
    const button = this.nodes.btnGet;
    button.label = stateOf(gift);
    button.disabled = !isGiftOpen(gift);
    this.nodes.imgTip.visible = isGiftOpen(gift);
  }
}
