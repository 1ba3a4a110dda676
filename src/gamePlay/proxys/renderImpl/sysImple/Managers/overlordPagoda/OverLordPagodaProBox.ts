import { Box, Label } from '#engine';
import { CardTool, StrTools, SysRef, Texts } from '#game';
import type { OverLordPagodaTpl } from './OverLordPagodaTpl';

interface Milestone {
  readonly tpl: OverLordPagodaTpl;
  /** The one below, and the one above. */
  readonly preTpl?: OverLordPagodaTpl;
  readonly nextTpl?: OverLordPagodaTpl;
}

const WAY = 84;
const REACHED = '#FFD16D';
const AHEAD = '#101425';

/** A milestone on the way up: the stars of heroes that the shop has from there on. */
export class OverLordPagodaProBox extends Box<Milestone> {
  override set dataSource(mile: Milestone | null) {
    super.dataSource = mile;
    if (!mile) return;
    const { floor } = SysRef.overlordPagoda;
    const { preTpl, tpl } = mile;
    const isDone = floor >= tpl.floor;
    const part = preTpl ? Math.min(1, Math.max(0, (floor - preTpl.floor) / (tpl.floor - preTpl.floor))) : 0;
    const find = (name: string) => this.getChildByName(name, Label)!;
    find('rail').visible = !!preTpl;
    find('way').visible = part > 0;
    find('way').height = WAY * part;
    find('way').y = 22 + WAY * (1 - part);
    find('core').bgColor = isDone ? REACHED : AHEAD;
    find('labFloor').text = StrTools.getLocalText(Texts.FLOOR, [tpl.floor]);
    find('labStar').text = `遇${CardTool.starWords(tpl.star.at(-1)!)}英雄`;
    this.nodes.imgDone.visible = isDone;
    this.nodes.imgLock.visible = !isDone;
  }
}
