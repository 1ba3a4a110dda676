import { CardTpl, TipsBase } from '#game';
import { zhenrongtuijian1UI } from '#views';
import type { NewCardRecommTpl } from './NewCardRecommTpl';

type Advice = Pick<NewCardRecommTpl, 'heroStr' | 'levStr' | 'recommondDesc' | 'type'>;

const LINE_UP = 3;
/** Heroes that show at once. */
const MOST = 5;

/** The heroes of a recommendation, or what it says of a line-up. */
export class CardRecommTeamTip extends TipsBase<zhenrongtuijian1UI, Advice> {
  constructor() {
    super(zhenrongtuijian1UI);
  }

  protected override renderInfo(): void {
    const { heroStr, type } = this._info;
    const { boxList, boxList3, List, List3 } = this._ui;
    const isLineUp = type === LINE_UP;
    boxList.visible = !isLineUp;
    boxList3.visible = isLineUp;
    List3.array = isLineUp ? [this._info] : [];
    List.array = isLineUp ? [] : heroStr.flatMap((id) => CardTpl.queryByID(Number(id)) ?? []);
    this.fit(List, MOST);
  }
}
