import { StrTools } from '#game';
import { YieldCell } from './YieldCell';

/** The same with its unit: "30/分钟". */
export class MinuteCell extends YieldCell {
  protected override wordsFor(count: number): string {
    return `${count}/${StrTools.getLocalText(1835 /* 分钟 */)}`;
  }
}
