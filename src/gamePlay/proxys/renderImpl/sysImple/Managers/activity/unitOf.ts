/** Of characters. */
const LONGEST_UNIT = 3;
/** What is counted one by one. */
const MEASURES = '次个级元天关层场块单名位点星阶人件张只枚局波颗把支种份步轮章座本坛分回头朵盏';

/** What a goal counts, as its own words say behind the number: "2次", "5单". */
export function unitOf(text: string, need: number): string {
  const words = text.replace(/\{[^}]*?([^\s}]*)\}/g, '$1');
  const [, unit = ''] = new RegExp(`(?:^|\\D)${need}(\\p{Script=Han}+)`, 'u').exec(words) ?? [];
  if (MEASURES.includes(unit.charAt(0))) return unit.charAt(0);
  return unit.length <= LONGEST_UNIT ? unit : '';
}
