/*
 * Checks which marks an item icon shows for different kinds of item, that changing a count leaves
 * the source entry alone, and who gets a tap. The first test reuses one icon throughout, so a mark
 * left over from an earlier item would fail a later expectation.
 */
import type { Label, Sprite } from '#engine';
import { stage } from '#engine';
import { IconGrid, ItemTips } from '#game';
import { expect, test } from '#test';

const GEAR = 110012;
const marksOf = (icon: IconGrid): string[] => {
  // Texts from itemBox come before pictures, and this order is part of what the tests expect.
  // Marks are hidden rather than removed, hence the filter on visible; labels answer with their
  // text, pictures with their name.
  const marks: readonly Sprite[] = [...icon.itemBox.children, ...icon.model.parent!.children];
  return marks.filter(({ visible }) => visible).map((mark) => (mark as Label).text ?? mark.name);
};

test('an icon tells what its kind has to say', (game) => {
  const icon = new IconGrid();
  const look = (dwBaseId: number, more: object = {}): string[] => {
    icon.info = { dwBaseId, dwCount: 1, ...more };
    return marksOf(icon).filter((mark) => !['qualityBg', 'icon'].includes(mark));
  };
  const hero = ['campIcon', 'starBG', 'starBox'];
  expect(look(206001)).toEqual([]);
  // 万 is ten thousand, so 1,250,000 reads as 125万. A count of one, as above, shows no text.
  expect(look(206001, { dwCount: 1_250_000 })).toEqual(['125万']);
  expect(look(521001, { dwCount: 20 })).toEqual(['20', ...hero, 'patchImg']);
  expect(look(511001)).toEqual(hero);
  expect(look(GEAR, { gemstoneID: 120001 })).toEqual(['equipStar', 'gemBG', 'gemRes']);
  expect(look(120003)).toEqual(['3级', 'levBg']);
  expect(look(206001, { endtime: 5 })).toEqual(['expireTip']);
  expect(icon.gray).toBe(true);
  // The same item without endtime must lose both the mark and the grey of the look before it.
  expect(look(206001)).toEqual([]);
  expect(icon.gray).toBe(false);
});

test('counts never change what a table says', () => {
  const entry = { dwBaseId: 206001, dwCount: 3 };
  const icon = new IconGrid(entry);
  icon.updateCount(9);
  // The icon must count on its own copy: writing 9 through to the entry would change the 3 that
  // its owner still holds.
  expect([icon.info!.dwCount, entry.dwCount, marksOf(icon)[0]]).toEqual([9, 3, '9']);
});

test('a tap explains the item, unless the owner wants it for himself', (game) => {
  const icon = stage.addChild(new IconGrid({ dwBaseId: 206001, dwCount: 3 }));
  let claimed = 0;
  icon.clickFunc(() => claimed++);
  icon.isFun = true;
  game.tap(icon);
  expect([claimed, ItemTips.getMe().isOpen]).toEqual([1, false]);
  icon.isFun = false;
  icon.info = { dwBaseId: 511001, dwCount: 1, cardId: 100105, cardLev: 50 };
  expect(marksOf(icon)).toContain('50');
  // A cell takes hits while isFun or explains holds. Here isFun is off again, so the throw shows
  // that this hero's cell does not explain itself.
  expect(() => game.tap(icon)).toThrow("can't be tapped");
  icon.info = { dwBaseId: 206001, dwCount: 3 };
  game.tap(icon);
  expect(game.shown(ItemTips.getMe()).labName.text).toBe('铁砂');
});
