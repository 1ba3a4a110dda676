import { List } from '../container/List';
import { Sprite } from '../display/Sprite';
import { stage } from '../display/Stage';
import { TextInput } from '../text/TextInput';

/** What takes a larger part of the stage is a ground that closes its window, or a panel as a whole. */
const MOST = 1 / 4;

/** What a mouse looks like there: players see what can be clicked. */
export function cursorOver(target: Sprite | null): 'pointer' | 'text' | '' {
  let cell: Sprite | null = null;
  for (let sprite = target; sprite; cell = sprite, sprite = sprite.parent) {
    if (sprite instanceof TextInput) return 'text';
    if (sprite instanceof List && sprite.selectEnabled && cell) return 'pointer';
    if (answersTaps(sprite)) return isVast(sprite) ? '' : 'pointer';
  }
  return '';
}

/** Lists hear all taps, and do something only with those on a cell. */
const answersTaps = (sprite: Sprite): boolean =>
  sprite.hasListener('click') || (sprite.onTap !== Sprite.prototype.onTap && !(sprite instanceof List));

const isVast = ({ globalScaleX, globalScaleY, height, width }: Sprite): boolean =>
  width * globalScaleX * height * globalScaleY > MOST * stage.designWidth * stage.designHeight;
