/*
 * Draws one milestone of the climb by comparing the floor reached with its own floor and that of
 * the milestone below. The result sets how far the bar is filled and which colours the core and
 * labels take.
 */
import { Box } from '#engine';
import { CardTool, StrTools, SysRef, Texts } from '#game';
import type { OverLordPagodaTpl } from './OverLordPagodaTpl';

interface Milestone {
  readonly tpl: OverLordPagodaTpl;
  /** The one below, and the one above. */
  readonly preTpl?: OverLordPagodaTpl;
  readonly nextTpl?: OverLordPagodaTpl;
}

const WAY = 66;
const REACHED = '#FFD16D';
const AHEAD = '#101425';
const PLAIN = '#EDEEF0';

/** A milestone on the way up: the stars of heroes that the shop has from there on. */
export class OverLordPagodaProBox extends Box<Milestone> {
  override set dataSource(mile: Milestone | null) {
    super.dataSource = mile;
    if (!mile) return;
    const { floor } = SysRef.overlordPagoda;
    const { preTpl, tpl } = mile;
    const isDone = floor >= tpl.floor;
    // Between floors 10 and 20, floor 15 gives 0.5: the bar is 33 high at y 53, so its foot stays
    // at 86 and it grows upwards.
    const part = preTpl ? Math.min(1, Math.max(0, (floor - preTpl.floor) / (tpl.floor - preTpl.floor))) : 0;
    this.nodes.rail.visible = !!preTpl;
    this.nodes.way.visible = part > 0;
    this.nodes.way.height = WAY * part;
    this.nodes.way.y = 20 + WAY * (1 - part);
    this.nodes.core.bgColor = isDone ? REACHED : AHEAD;
    this.nodes.labFloor.text = StrTools.getLocalText(Texts.FLOOR, [tpl.floor]);
    this.nodes.labStar.text = `遇${CardTool.starWords(tpl.star.at(-1)!)}`;
    // Just one step ahead is highlighted; without a milestone below, it counts from floor 0.
    const isNext = !isDone && floor >= (preTpl?.floor ?? 0);
    this.nodes.labFloor.color = this.nodes.labStar.color = isNext ? REACHED : PLAIN;
  }
}
