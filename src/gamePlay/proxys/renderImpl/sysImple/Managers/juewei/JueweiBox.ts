import { Box } from '#engine';
import { SysRef } from '#game';
import type { JueweiTpl } from './JueweiTpl';

export interface Rank {
  readonly tpl: JueweiTpl;
  /** Its reward was claimed. */
  readonly hasGet: boolean;
  readonly isReached: boolean;
  /** The one that the player can rise to; those behind it lie in mist. */
  readonly isNext: boolean;
}

const GILT = '#FFE9A8';
const PALE = '#EDEEF0';

/** A rank on its way: an arch with its name, its medal on the roof, and its gift at the foot. */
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
    const { hasGet, isNext, isReached, tpl } = rank;
    const { ctn, dot, emblem, gate, got, labName, light } = this.nodes;
    const isClear = isReached || isNext;
    gate.skin = isClear ? 'ui/juewei/honourArch.png' : 'ui/juewei/honourArchOff.png';
    light.visible = isNext;
    emblem.resID = tpl.showRes;
    labName.text = tpl.shortName;
    labName.color = isClear ? GILT : PALE;
    const [gift] = tpl.rwd;
    ctn.visible = !!gift;
    if (gift) ctn.nodes.icon.dataSource = { ...gift, blockQBg: true };
    got.visible = hasGet && !!gift;
    dot.visible = isReached && !hasGet;
  }
}
