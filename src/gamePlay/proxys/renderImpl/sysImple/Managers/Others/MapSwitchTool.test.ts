import { create, Sprite } from '#engine';
import { MapActType, MapSwitchTool } from '#game';
import { expect, test } from '#test';

test('parts of the screen come and go with what goes on', (game) => {
  // The second row hides in the town and on the hunt, the sixth shows in the endless trial.
  const [battle, endless] = [2, 6].map((row) => {
    const node = create(Sprite, {});
    MapSwitchTool.bindHideInAct(node, row);
    return node;
  });
  const seen: string[] = [];
  MapSwitchTool.addInOutActHandler(
    MapActType.CHAPTER,
    () => seen.push('in'),
    () => seen.push('out'),
  );
  const shown = [MapActType.CHAPTER, MapActType.ENDLESS_PRACTICE, undefined, MapActType.MAIN_TOWN].map((type) => {
    MapSwitchTool.handleMapChange(type);
    game.wait(16);
    return [battle.visible, endless.visible];
  });
  expect(shown).toEqual([
    [true, false],
    [true, true],
    [false, false],
    [false, false],
  ]);
  expect(seen).toEqual(['in', 'out']);
});
