import { Box } from '#engine';
import { CardTool, CretType, MyLogicData, SendMsgTools, StrTools, ViewSwitcher } from '#game';
import { askToKeepDay } from './askToKeep';
import { neighbours } from './neighbours';

/** A day of the hundred draws. */
export interface HundredDay {
  /** Its pool. */
  readonly type: number;
  /** It opens on this day of the role. */
  readonly days: number;
  /** What was drawn, until one day is kept. */
  readonly data?: { readonly cards: readonly number[] };
  /** The number of the day. */
  readonly num: number;
  readonly url: string;
  readonly got: boolean;
  readonly y?: number;
}

const TOO_EARLY = 2446; // 这一天还没到，到时再来
const BEST_STAR = 5;

/** Draws for a day, or asks whether to keep what it brought. */
export class HundredBtn extends Box<HundredDay> {
  override set dataSource(day: HundredDay) {
    super.dataSource = day;
    if (!day) return;
    const { data, got, num, url, y } = day;
    const button = this.nodes.btn;
    const card = this.nodes.card;
    button.off('click', this);
    button.on('click', this, this._tapped);
    button.getComponent(ViewSwitcher)?.changeView(url);
    this.nodes.red.visible = got;
    this.nodes.num.text = `第${StrTools.num2Char(num)}天`;
    const heroes = (data?.cards ?? []).map((id) => CretType.getCardTpl(id));
    const best = heroes.findLast((hero) => hero && hero.star >= BEST_STAR);
    card.visible = !!data;
    card.dataSource = best ? { dwBaseId: 0, dwCount: 1, card: CardTool.getNewCard(best.id) } : null;
    if (y === undefined) return;
    card.y = y;
    button.y = 105.5 + y;
    this.nodes.num.y = 25 + y;
    this.nodes.red.y = 172 + y;
  }

  private _tapped(): void {
    const { data, days, type: thetype } = this.dataSource;
    const { hundredcigarettes: hundred } = neighbours;
    if (days > MyLogicData.data.CreateRole + 1) SendMsgTools.messageLocalText(TOO_EARLY);
    else if (data) askToKeepDay(() => hundred.keep(thetype));
    else hundred.draw(thetype);
  }
}
