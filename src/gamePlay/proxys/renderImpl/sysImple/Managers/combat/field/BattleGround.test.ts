import { Box, loader, stage } from '#engine';
import { TplTable } from '#game';
import { expect, test } from '#test';
import { InsMapTpl } from '../rows/InsMapTpl';
import { BattleGround } from './BattleGround';

test('the landscape of a battle leaves memory some minutes after it', (game) => {
  const field = stage.addChild(new Box());
  const layer = () => field.addChild(new Box());
  const ground = { boxField0: layer(), boxFieldEffect0: layer(), boxField1: layer(), boxFieldEffect1: layer() };
  const [{ farMap, id }] = TplTable.getTbl(InsMapTpl).getFlattenList();
  const isKept = () => !!loader.get(`map/${farMap[0][0]}`, 'image');
  new BattleGround(ground).render(id);
  game.wait(1000);
  expect(isKept()).toBe(true);
  field.removeSelf();
  game.wait(400_000);
  expect(isKept()).toBe(false);
  field.destroy();
});
