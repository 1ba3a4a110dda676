import { Box } from '#engine';
import { SysRef } from '#game';
import type { JueweiTpl } from './JueweiTpl';

interface Rank {
  readonly tpl: JueweiTpl;
  /** Its reward was claimed. */
  readonly hasGet: boolean;
  readonly isReached: boolean;
  /** How far the player is from the rank before to this one, 0 to 1. */
  readonly way: number;
}

/** A rank on the ladder, with what it gives. */
export class JueweiBox extends Box<Rank> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => SysRef.jueweiManager.clickFun(this.dataSource!.tpl));
  }

  override get dataSource(): Rank | null {
    return super.dataSource;
  }
  override set dataSource(rank: Rank | null) {
    super.dataSource = rank;
    if (!rank) return;
    const { hasGet, isReached, tpl, way } = rank;
    const ctn = this.nodes.ctn;
    ctn.visible = tpl.rwd.length > 0;
    if (tpl.rwd[0]) ctn.dataSource = tpl.rwd[0];
    this.nodes.emblem.resID = tpl.showRes;
    this.nodes.emblem.gray = !isReached;
    this.nodes.labName.text = tpl.name.split('·').at(-1)!;
    this.nodes.got.visible = hasGet;
    this.nodes.dot.visible = isReached && !hasGet;
    const bar = this.nodes.way;
    bar.visible = tpl.level > 0;
    bar.value = way;
  }
}
