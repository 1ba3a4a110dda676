import type { Answers } from '#sample';
import { guardScore, sample } from '#sample';

/** Tells how strong the heroes are who stand guard: the best ones, in the line-up or not. */
export default sample((player): Answers => {
  let told = -1;
  let isDue = false;
  /** Of the line-up, as it was then: what strengthens all heroes changes it, too. */
  let power = 0;
  const tell = (): void => {
    isDue = false;
    power = player.power;
    const score = guardScore(player);
    if (score !== told) player.send('2.209', { WeiShiScore: score });
    told = score;
  };
  const change = (): void => {
    isDue = true;
  };
  return {
    login: () => {
      told = -1;
      tell();
    },
    // Many things change at once.
    passes: () => (isDue || player.power !== power) && tell(),
    heroChanged: change,
    heroGone: change,
    did: change,
  };
});
