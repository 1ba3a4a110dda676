import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { BtnPosTpl } from '../funEntrance/BtnPosTpl';
import { BtnPosZiTpl } from '../funEntrance/BtnPosZiTpl';
import { BottomView } from './BottomView';
import { BottomViewSubInfoData } from './BottomViewSubInfoData';

/** A frame for each icon of the city. */
export function makeFrames(): BottomView[] {
  const tabRows = TplTable.getTbl(BtnPosZiTpl).getFlattenList();
  return TplTable.getTbl(BtnPosTpl)
    .getFlattenList()
    .map((row) => new BottomView(row, tabsOf(row, tabRows)));
}

/** A row gives a tab for each of its parameters; those without a function give none. */
export function tabsOf(
  { includeFun, name }: Pick<BtnPosTpl, 'includeFun' | 'name'>,
  rows: readonly BtnPosZiTpl[],
): BottomViewSubInfoData[] {
  const listed = includeFun.split('|').flatMap((id) => rows.find((row) => row.id.trim() === id) ?? []);
  return [...listed, ...rows.filter(({ icon }) => icon === name)].flatMap((row) => {
    if (!Number(row.funId)) return [];
    const parameters = `${row.subParm}`.split('|').filter((parameter) => parameter !== '');
    return parameters.map((parameter) => new BottomViewSubInfoData(row, parameter));
  });
}
