import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { TextParams } from './localText';
import { StringTpl } from './StringTpl';

type Values = TextParams | Readonly<Record<string, string | number>>;

/** A description; `params` take the places of "[0]", "[1]" …, or "[1]" takes their field `p1`. */
export function toStr(id: number, params?: Values): string {
  const text = id ? (TplTable.getTbl(StringTpl).getTplInfo(id)?.content ?? '') : '';
  return params ? replaceParm(text, params) : text;
}

/** Fills the numbers that stand in these brackets. */
export function replaceParm(text: string, params: Values, brackets = '[]'): string {
  const [open, close] = [...brackets].map((bracket) => `\\${bracket}`);
  return text.replace(new RegExp(`${open}(\\d+)${close}`, 'g'), (_, index) => {
    const value = Array.isArray(params) ? params[index] : (params as Record<string, string | number>)[`p${index}`];
    return `${value ?? ''}`;
  });
}
