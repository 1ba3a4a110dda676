import { Box } from '#engine';
import { CardTool } from '#game';

/** A floor of a skill. */
interface ShownFloor {
  readonly floor: number;
  /** The level that the skill gains there; 0 is none. */
  readonly level: number;
  readonly state: 'reached' | 'next' | 'ahead';
  /** The star that the hero lacks for it; 0 is none. */
  readonly star: number;
}

export class BreakFloorCell extends Box<ShownFloor> {
  override set dataSource(shown: ShownFloor) {
    super.dataSource = shown;
    if (!shown) return;
    const { floor, level, star, state } = shown;
    this.nodes.link.visible = floor > 1 && state !== 'reached';
    this.nodes.linkLit.visible = floor > 1 && state === 'reached';
    this.nodes.ahead.visible = state !== 'reached';
    this.nodes.reached.visible = state === 'reached';
    this.nodes.next.visible = state === 'next';
    this.nodes.rise.text = level ? `技能${level}级` : '';
    this.nodes.star.text = star ? CardTool.starWords(star) : `${floor}`;
  }
}
