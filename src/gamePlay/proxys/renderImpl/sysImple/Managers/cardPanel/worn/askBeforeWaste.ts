import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { MessageBox } from '../../messageBox/MessageBox';

/**
 * Asks before a thing eats more than brings it to its top: the experience of each thing to be eaten, and what is missing there.
 * What can't be had smaller is no waste.
 */
export function askBeforeWaste(food: readonly number[], missing: number, go: () => void): void {
  const given = food.reduce((sum, exp) => sum + exp, 0);
  if (food.length < 2 || given - Math.min(...food) < missing) go();
  else
    MessageBox.showMsg(
      `满级只差${groupDigits(missing)}点经验，所选共${groupDigits(given)}点，多出的用不上。确定吗？`,
      go,
    );
}
