import { Box } from '#engine';
import { QueryTools, UITools } from '#game';
import { FestDiscJLManager } from './FestDiscJLManager';

/** A prize that the player has chosen, as the server tells of it. */
export interface DiscPrize {
  readonly id: number;
  readonly count: number;
  /** One of `Tier`. */
  readonly type: number;
  /** It was drawn, and comes no more. */
  readonly exist: boolean;
}

/** A plate of the wheel, with its prize or, before there is one, its tier. */
export class FestDiscCell extends Box<DiscPrize | { readonly type: number }> {
  private _isEmpty = true;

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      if (this._isEmpty) FestDiscJLManager.getMe().openMe();
    });
  }

  override set dataSource(prize: DiscPrize | { readonly type: number }) {
    super.dataSource = prize;
    if (!prize) return;
    const isFull = 'id' in prize;
    this._isEmpty = !isFull;
    const icon = this.nodes.ctn;
    icon.visible = isFull;
    icon.dataSource = isFull ? QueryTools.readItemTemplate({ dwBaseId: prize.id, dwCount: prize.count }) : null;
    this.nodes.imgtip.visible = !isFull;
    UITools.showViewSwitcherByName(this.nodes.boxTier, prize.type);
    this.gray = isFull && prize.exist;
  }

  /** The draw passes here. */
  set isLit(value: boolean) {
    this.nodes.imgEff.visible = value;
  }
}
