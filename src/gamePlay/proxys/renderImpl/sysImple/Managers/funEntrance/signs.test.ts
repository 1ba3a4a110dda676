import type { Sprite } from '#engine';
import { MyLogicData, SysRef, WealthType } from '#game';
import { expect, test } from '#test';
import { partsOf } from './partsOf';

/** Of a sign, without its rim. */
const HEIGHT = 52;
const RIM = 8;

test('on the way up no icon ever covers the sign of a building that players come home to', (game) => {
  const ui = game.shown(SysRef.actEntranceManager);
  const areaOf = (part: Sprite) => {
    const from = part.localToLocal(0, 0, ui.boxSysMap);
    const to = part.localToLocal(part.width, part.height, ui.boxSysMap);
    return { left: from.x, top: from.y, right: to.x, bottom: to.y };
  };
  const { boxChat, boxLD, boxLT1, boxLimit, boxMainTask, boxRT1, boxYuGao, btnAddLogin, btnFold2, imgReward } = ui;
  const covered: string[] = [];
  for (const level of [1, 10, 20, 34, 60, 100]) {
    game.receive('2.2', { type: WealthType.LEVEL, finalValue: level, changed: level - MyLogicData.getLevel() });
    game.wait(2000);
    const column = boxLT1.shown.slice(0, boxLT1.rows);
    const icons = [...column, ...boxRT1.shown, ...boxLD.children, boxChat, boxLimit, boxMainTask, boxYuGao];
    icons.push(btnFold2, btnAddLogin, imgReward);
    const areas = icons.filter(({ visible }) => visible).map(areaOf);
    for (const building of ui.imgSysMap.children) {
      const { content, lock } = partsOf(building);
      const sign = lock?.visible ? lock.nodes.words : content;
      if (!sign?.visible || !sign.alpha) continue;
      const { bottom, left, right } = areaOf(sign);
      const top = bottom - HEIGHT + RIM;
      const isCovered = areas.some(
        (icon) => icon.left < right && icon.right > left && icon.top < bottom - RIM && icon.bottom > top,
      );
      if (isCovered) covered.push(`${building.name} at level ${level}`);
    }
  }
  expect(covered).toEqual([]);
});
