/*
 * Drives the cells directly by giving them a dataSource and reading their children back. The
 * helper fill stands in for a scene, since the cells find their parts by child name. Covered are
 * the reuse of icons, the wording of ranks and growth, and hiding without data.
 */
import type { Sprite } from '#engine';
import { Box, create, Label } from '#engine';
import { AttrCellB, IconBox, IconGrid, IconGridNameBaseCell, RankBox, StrTools } from '#game';
import { expect, test } from '#test';

/** A cell with children of these names. */
function fill<C extends Box>(cell: C, children: Readonly<Record<string, Sprite>>): C {
  // The name has to match what the cell looks up among its nodes.
  for (const [name, child] of Object.entries(children)) cell.addChild(Object.assign(child, { name }));
  return cell;
}

test('an icon stays as long as the item is of the same kind', (game) => {
  game.wait(0);
  const ctn = create(Box, { width: 80, height: 80 });
  const cell = fill(new IconBox(), { ctn });
  const iconOf = (dwBaseId: number, dwCount: number) => {
    cell.dataSource = { dwBaseId, dwCount };
    expect(ctn.children).toHaveLength(1);
    return ctn.children[0] as IconGrid;
  };
  const first = iconOf(701001, 5);
  expect(first).toBeInstanceOf(IconGrid);
  // A new count alone updates the same icon object; the next line but one shows that another item
  // id replaces it.
  expect(iconOf(701001, 9)).toBe(first);
  expect(first.info?.dwCount).toBe(9);
  expect(iconOf(701002, 9)).not.toBe(first);
});

test('cells tell ranks and growth, and hide without data', (game) => {
  game.wait(0);
  const labRank = new Label();
  // There is no boxRank child, so even rank 2 is told by its number and not by a medal.
  const rank = fill(new RankBox(), { labRank });
  const shown = [0, 2, 12].map((index) => {
    rank.dataSource = { index };
    return labRank.text;
  });
  expect(shown).toEqual([StrTools.getLocalText(425), '2', '12']);

  const labAddAttr = new Label();
  const attr = fill(new AttrCellB(), { labName: new Label(), labAttr: new Label(), labAddAttr });
  // Two spellings on purpose: nextValue is a target from which the growth is worked out, while
  // nextvalue is shown as given.
  const growth = [{ nextValue: 150 }, { nextValue: -1 }, { nextvalue: '???' as const }, { nextvalue: 30 }, {}].map(
    (more) => {
      attr.dataSource = { type: 1, value: 100, ...more };
      // Gives false for a hidden label, and the text, perhaps empty, for a visible one.
      return labAddAttr.visible && labAddAttr.text;
    },
  );
  // From 100 to 150 is '+50', -1 hides the label, '???' and 30 appear unchanged, and no next value
  // leaves a visible but empty label.
  expect(growth).toEqual(['+50', false, '???', '30', '']);

  const cell = new IconGridNameBaseCell();
  cell.dataSource = null;
  expect(cell.visible).toBe(false);
  cell.dataSource = {};
  expect(cell.visible).toBe(true);
});
