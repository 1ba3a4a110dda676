/*
 * Shows one fighter's head, name and sum, with a bar that grows to their share of the highest sum.
 */
import { Box, Ease, Tween } from '#engine';
import { CretType, StrTools } from '#game';
import type { pbCardObjOnMap } from '#netData';
import { headOf } from './headOf';

/** What a fighter has done, beside the most that anyone has. */
export interface Achieved {
  readonly fighter: pbCardObjOnMap;
  readonly value: number;
  /**
   * Must be above 0, as the value is divided by it.
   */
  readonly most: number;
  readonly isHealing: boolean;
}

/**
 * Ms for the bar to fill.
 */
const MOVE = 300;

export class StatisticsCell extends Box<Achieved> {
  override set dataSource(achieved: Achieved) {
    super.dataSource = achieved;
    const { fighter, isHealing, most, value } = achieved;
    const row = CretType.getTpl(fighter.cardid);
    this.nodes.ctn.dataSource = headOf(row);
    // "铜门客弟子·燕鸣镝": for titles there is no room.
    this.nodes.labName.text = row?.name.split('·').at(-1) ?? '';
    this.nodes.labValue.text = StrTools.getCurrencyStr(value);
    // The two names fit healing; for damage, `hidden` is the bar on show.
    const { progHarm: hidden, progHeal: shown } = this.nodes;
    const bar = isHealing ? shown : hidden;
    shown.visible = isHealing;
    hidden.visible = !isHealing;
    // Starts from empty each time: 25 of 100 grows from 0 to 0.25.
    bar.value = 0;
    Tween.to(bar, { value: value / most }, MOVE, { ease: Ease.quadOut, coverBefore: true });
  }
}
