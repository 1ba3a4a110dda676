import { SkillTpl, StrTools } from '#game';
import { ChipSuitTpl } from './ChipSuitTpl';

const REACHED = '#3BBF98';
const OPEN = '#969696';

/** What each row of a suit does, as markup: those that so many pieces reach are lit. */
export function suitWords(suitID: number, count: number): string {
  const rows = ChipSuitTpl.of(suitID).map(({ needNum, skill: [id, level] }) => {
    const words = StrTools.plain(SkillTpl.queryByIDNLevel(id, level)?.effDesc ?? '');
    return `{c:${count >= needNum ? REACHED : OPEN} ${Math.min(count, needNum)}/${needNum}　${words}}`;
  });
  return rows.join('{br}');
}
