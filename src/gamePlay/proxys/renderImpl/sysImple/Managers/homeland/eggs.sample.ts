import { chancesIn, draw, sample } from '#sample';
import { EGG_POINTS, MOST_EGGS } from './eggRules';
import { PetEggOper } from './PetEggOper';

/** Eggs hatch, and with each the keeper's wish comes nearer: for a better egg each time. */
export default sample((player) => {
  const eggs = player.table('mydb_jiayuanyishou_tbl');
  let wish = 0;
  let points = 0;
  const tell = (): void => player.send('2.213', { target: eggs[wish]['异兽蛋id|d'], points });

  const hatch = (quality: number, count: number): void => {
    const egg = eggs.find((row) => row['异兽蛋品质|d'] === quality);
    if (!egg || !Number.isInteger(count) || count < 1 || count > MOST_EGGS) return;
    if (!player.pay(`${egg['异兽蛋id|d']}_${count}`)) return;
    const contents = chancesIn(egg['展示概率|s']);
    const found = new Map<number, number>();
    for (let i = 0; i < count; i++) {
      const { count: amount, item } = draw(contents, Math.random());
      found.set(item, (found.get(item) ?? 0) + amount);
    }
    points += EGG_POINTS[quality] * count;
    player.award(Array.from(found, ([item, amount]) => `${item}_${amount}`).join('|'));
    tell();
  };
  const claim = (): void => {
    const { '任务奖励|s': gift, '任务进度|d': total } = eggs[wish];
    if (points < total) return;
    points -= total;
    wish = Math.min(eggs.length - 1, wish + 1);
    player.award(gift);
    tell();
  };

  return {
    opensWith: 218, // 兽蛋
    login: tell,
    '2.212': ({ operate, param1, param2 }) => {
      if (operate === PetEggOper.OPEN) hatch(param1, param2);
      if (operate === PetEggOper.CLAIM) claim();
    },
  };
});
