import { SkillTpl } from '#game';
import { ChipSuitTpl } from './ChipSuitTpl';

const [REACHED, OPEN] = ['#3BBF98', '#969696'];

/** What each row of a suit does, as markup: those that so many pieces reach are lit. */
export function suitWords(suitID: number, count: number): string {
  const rows = ChipSuitTpl.of(suitID).map(({ needNum, skill: [id, level] }) => {
    const words = SkillTpl.queryByIDNLevel(id, level)?.effDesc.replace(/\{c:\w+ ([^}]*)\}/g, '$1') ?? '';
    return `{c:${count >= needNum ? REACHED : OPEN} ${Math.min(count, needNum)}/${needNum}　${words}}`;
  });
  return rows.join('{br}');
}
