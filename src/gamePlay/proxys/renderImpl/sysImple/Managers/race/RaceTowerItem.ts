/*
 * Draws one floor of a camp's tower from a RaceFloor and passes taps on either button to that
 * floor's go. The manager decides there whether to fight, sweep or buy, so the cell holds no rules
 * of its own.
 */
import { Box } from '#engine';
import { CardCamp, MyLogicData, StrTools, setVisible, Texts } from '#game';
import type { RaceTowerTpl } from './RaceTowerTpl';

/** A floor in the list of a camp's tower. */
export interface RaceFloor {
  readonly tpl: RaceTowerTpl;
  readonly com: boolean;
  readonly lock: boolean;
  /** Fights for it, or sweeps it. */
  go(): void;
}

const NEEDS = 1988; // 需要&0&位&1&英雄
const GAIN = '#147558';
const LACK = '#C42424';

export class RaceTowerItem extends Box<RaceFloor> {
  protected override onAwake(): void {
    super.onAwake();
    for (const node of [this.nodes.btnChallenge, this.nodes.btnSweeping])
      node.on('click', this, () => this.dataSource?.go());
  }

  override set dataSource(floor: RaceFloor) {
    super.dataSource = floor;
    if (!floor) return;
    const { com, lock, tpl } = floor;
    const { getLocalText } = StrTools;
    this.nodes.desc.text = getLocalText(NEEDS, [tpl.reqCamp, CardCamp.getNameTitle(tpl.race, false)]);
    this.nodes.floor.text = getLocalText(Texts.FLOOR, [tpl.order]);
    const power = this.nodes.reqCP;
    power.text = com ? '' : getLocalText(Texts.POWER, [StrTools.getCurrencyStr(tpl.recCp)]);
    power.color = MyLogicData.getCP() >= tpl.recCp ? GAIN : LACK;
    this.nodes.rwd.array = (com ? tpl.wipeRwd : tpl.rwd).map((ctn) => ({ ctn }));
    this.nodes.imgFirstChlg.visible = !com;
    this.nodes.boxLock.nodes.labLock.text = `先过第${tpl.order - 1}层`;
    // With 7 floors cleared, floor 7 offers the sweep, floor 8 the challenge, and floor 9 is
    // locked with a hint to pass floor 8 first. A cleared floor never shows the lock.
    const isNext = !com && !lock;
    setVisible(this.nodes, { btnChallenge: isNext, btnSweeping: com, boxLock: !com && lock, imgNext: isNext });
  }
}
