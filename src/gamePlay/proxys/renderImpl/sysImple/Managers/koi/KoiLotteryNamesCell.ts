import { Box } from '#engine';
import { StrTools } from '#game';
import type { placesFor } from './koiRules';

const DAY = 647; // 第&0&天

interface Day {
  readonly round: number;
  readonly places: ReturnType<typeof placesFor>;
}

/** A day of the lucky fish, with its winners. */
export class KoiLotteryNamesCell extends Box<Day> {
  override set dataSource(day: Day) {
    super.dataSource = day;
    if (!day) return;
    this.nodes.txtDay.text = StrTools.getLocalText(DAY, [day.round]);
    this.nodes.listNames.array = day.places;
  }
}
