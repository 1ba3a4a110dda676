import { Box } from '#engine';
import { MyLogicData, StrTools, setTexts } from '#game';
import { countdownText } from './countdownText';
import { LimitFuncTpl } from './LimitFuncTpl';

/** Its end is not a start: what it was is told then. */
const TELLS_RESULT = 5;

export interface LimitedFunction {
  readonly tpl: LimitFuncTpl;
  /** Server second at which it begins; 0 when it runs. */
  readonly time: number;
}

/** One function in the list of those that are open for a while. */
export class LimitFunItem extends Box<LimitedFunction> {
  override set dataSource({ tpl, time }: LimitedFunction) {
    const left = time - MyLogicData.data.srvSysSec;
    const texts = {
      labName: tpl.name,
      labOpen:
        left > 0
          ? countdownText(left * 1000)
          : StrTools.getLocalText(tpl.index === TELLS_RESULT ? 1582 /* 即将揭晓 */ : 1449 /* 进行中 */),
      labState: left > 0 ? StrTools.getLocalText(1145 /* &0&后开启 */, ['']) : '',
    };
    setTexts(this.nodes, texts);
    this.nodes.imgFunc.skin = LimitFuncTpl.pictureOf(tpl.id);
  }
}
