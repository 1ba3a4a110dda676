import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';
import { BtnPosTpl } from '../funEntrance/BtnPosTpl';
import { BtnPosZiTpl } from '../funEntrance/BtnPosZiTpl';
import { BottomView } from './BottomView';
import { BottomViewSubInfoData } from './BottomViewSubInfoData';

/** A frame for each icon of the city. */
export function makeFrames(): BottomView[] {
  const tabRows = TplTable.getTbl(BtnPosZiTpl).getFlattenList();
  return TplTable.getTbl(BtnPosTpl)
    .getFlattenList()
    .map((row) => new BottomView(row, tabsOf(row.includeFun, tabRows)));
}

/** A row gives a tab for each of its parameters; those without a function give none. */
export function tabsOf(includeFun: string, rows: readonly BtnPosZiTpl[]): BottomViewSubInfoData[] {
  return includeFun.split('|').flatMap((id) => {
    const row = rows.find((each) => each.id.trim() === id);
    if (!row || !Number(row.funId)) return [];
    const parameters = `${row.subParm}`.split('|').filter((parameter) => parameter !== '');
    return parameters.map((parameter) => new BottomViewSubInfoData(row, parameter));
  });
}
