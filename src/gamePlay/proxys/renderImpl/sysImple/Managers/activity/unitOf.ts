/** Of characters. */
const LONGEST_UNIT = 3;
/** What is counted one by one. */
const MEASURES = '次个级元天关层场块单名位点星阶人件张只枚局波颗把支种份步轮章座本坛分回头朵盏篇段';
/** Small numbers as words say them, from 1 on. */
const DIGITS = ['一', '[两二]', '三', '四', '五', '六', '七', '八', '九', '十'];

/** What a goal counts, as its own words say behind the number: "2次", "5单", "两篇". Points stand before it: "积分达到100". */
export function unitOf(text: string, need: number): string {
  const words = text.replace(/<[^>]*>/g, '').replace(/\{[^}]*?([^\s}]*)\}/g, '$1');
  const [, unit = ''] = new RegExp(`(?:^|\\D)${need}(\\p{Script=Han}+)`, 'u').exec(words) ?? [];
  if (unit && MEASURES.includes(unit[0])) return unit[0];
  if (unit) return unit.length <= LONGEST_UNIT ? unit : '';
  if (new RegExp(`积分\\D*${need}$`).test(words)) return '分';
  return new RegExp(`${DIGITS[need - 1] ?? '^$'}([${MEASURES}])`).exec(words)?.[1] ?? '';
}
