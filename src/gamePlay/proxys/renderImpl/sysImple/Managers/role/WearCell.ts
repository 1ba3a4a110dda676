import { Box } from '#engine';
import { EffBox, FeatureTool } from '#game';
import { SexType } from './SexType';
import type { ShownWearable } from './WearManager';

/** A frame around the player's portrait, or a bubble with a word in it. */
export class WearCell extends Box<ShownWearable> {
  override get dataSource(): ShownWearable | null {
    return super.dataSource;
  }
  override set dataSource(look: ShownWearable | null) {
    super.dataSource = look;
    if (!look) return;
    const isFrame = look.kind === 'frame';
    const head = this.nodes.head;
    const bubble = this.nodes.bubble;
    head.visible = isFrame;
    bubble.visible = !isFrame;
    if (isFrame) {
      head.nodes.imgHead.skin = SexType.getMyIcon();
      FeatureTool.setCosPortBorder(head.nodes.imgBorder, look.id);
    } else FeatureTool.tintBubble(bubble, look.id);
    this.nodes.shine.getComponent(EffBox).effId = look.isOwned ? look.eff : '';
    this.alpha = look.isOwned ? 1 : 0.5;
    const name = this.nodes.labName;
    const worn = this.nodes.Select;
    if (name) name.text = look.name;
    if (worn) worn.visible = look.isWorn;
  }
}
