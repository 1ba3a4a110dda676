import { Box } from '#engine';
import { SysRef } from '#game';
import type { JueweiTpl } from './JueweiTpl';

interface Rank {
  readonly tpl: JueweiTpl;
  /** The one that the player can rise to; those behind it lie in mist. */
  readonly isNext: boolean;
  readonly isReached: boolean;
  /** Its gift, or that of a lower rank, waits. */
  readonly waits: boolean;
}

const GILT = '#FFE9A8';
const PALE = '#EDEEF0';

/** A rank on its way: an arch with its name, and its medal on the roof. */
export class RankArch extends Box<Rank> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => this.dataSource && SysRef.jueweiManager.clickFun(this.dataSource.tpl));
  }

  override get dataSource(): Rank | null {
    return super.dataSource;
  }
  override set dataSource(rank: Rank | null) {
    super.dataSource = rank;
    this.visible = !!rank;
    if (!rank) return;
    const { isNext, isReached, tpl, waits } = rank;
    const { dot, emblem, gate, labName, light } = this.nodes;
    const isClear = isReached || isNext;
    gate.skin = isClear ? 'ui/juewei/honourArch.png' : 'ui/juewei/honourArchOff.png';
    light.visible = isNext;
    emblem.resID = tpl.showRes;
    labName.text = tpl.shortName;
    labName.color = isClear ? GILT : PALE;
    dot.visible = waits;
  }
}
