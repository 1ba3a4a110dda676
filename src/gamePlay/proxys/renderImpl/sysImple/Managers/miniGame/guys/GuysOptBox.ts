/*
 * Turns an option into what its gate shows: a picture by type, its words and, for a change that
 * adds attack, the bonus. wordsOf also labels the segments of GuyRotteTip.
 */
import { Box } from '#engine';
import { GuysModelTpl } from './GuysModelTpl';
import type { Option } from './GuysTpl';
import { Gate } from './GuysTpl';

const skins = {
  [Gate.ADD]: 'ui/mini/gateAdd.webp',
  [Gate.MULTIPLY]: 'ui/mini/gateMultiply.webp',
  [Gate.CHANGE]: 'ui/mini/gateChange.webp',
} as const;

export function wordsOf({ type, value }: Option): string {
  if (type === Gate.ADD) return `+${value}`;
  return type === Gate.MULTIPLY ? `×${value}` : (GuysModelTpl.find(value)?.name ?? '');
}

/** A gate over one lane. */
export class GuysOptBox extends Box<Option> {
  override set dataSource(option: Option) {
    super.dataSource = option;
    if (!option) return;
    this.nodes.bg.skin = skins[option.type as keyof typeof skins];
    this.nodes.labOpt.text = wordsOf(option);
    // Other types, and a change without a row in the table, end in an empty object, so atkAdd is 0
    // and the label stays blank.
    const { atkAdd = 0 } = (option.type === Gate.CHANGE && GuysModelTpl.find(option.value)) || {};
    this.nodes.labMore.text = atkAdd ? `攻击+${atkAdd}` : '';
  }
}
