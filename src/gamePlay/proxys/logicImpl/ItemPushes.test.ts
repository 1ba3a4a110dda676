/*
 * Feeds the item messages of the server to `ItemPushes` and checks two things each time: what the
 * containers hold afterwards, and what the screens were told. Each test starts from a bag with 20
 * and 3 of template 7 and one of template 8. `counts` reads the bag's totals for templates 7, 8
 * and 9, at first [23, 1, 0]. `heard` reduces the calls to names, with type and key where a key
 * was given, and forgets them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { stItemInfo } from '#netData';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { ItemType } from '../renderImpl/sysImple/Managers/item/ItemType';
import { SysRef } from '../renderImpl/sysImple/SysRef';
import { ItemCus } from './cmd/ItemCus';
import { ItemPushes, Position } from './ItemPushes';
import { Data } from './materias/Data';
import { ClassType } from './types/ClassType';
import { EquipTpl } from './types/tpl/EquipTpl';
import { ItemTpl } from './types/tpl/ItemTpl';

const sendCall = vi.spyOn(SysRef, 'sendCall').mockImplementation(() => {});
/** Only newer tables have it. */
const UNKNOWN = 10;
let data: Data;
let pushes: ItemPushes;

/**
 * The id may be a number or text, as 9007199254740993 is too large for an exact number. Another
 * `nparm` than 100 gives the item another mark.
 */
const item = (i64ItemID: number | string, dwBaseID: number, dwCount = 1, nparm = 100) =>
  new ItemCus().customizeBody({ i64ItemID, dwBaseID, dwCount, nparm } as stItemInfo);
const fill = (position: number, ...arItems: ReturnType<typeof item>[]) =>
  pushes.handleBagInit({ btPosition: position, btOpenCnt: 0, dwSortCD: 0, arItems });
/** Names and keys of what the screens have heard since the last time. */
const heard = () =>
  sendCall.mock.calls
    .splice(0)
    .map(([name, body, key]) => [name, ...(key ? [(body as { type: string }).type, key] : [])]);
const counts = () => [7, 8, 9].map((id) => data.bag.getItemCountByBaseId(id));

beforeEach(() => {
  sendCall.mockClear();
  // Template 10 has no entry, all others get a plain one.
  vi.spyOn(ItemTpl, 'queryByID').mockImplementation((id) => (id === UNKNOWN ? null : ({ id, type: 0 } as ItemTpl)));
  data = new Data();
  pushes = new ItemPushes(data);
  fill(Position.BAG, item('9007199254740993', 7, 20), item(2, 7, 3), item(3, 8));
  // Drops the calls that filling the bag has caused, so that a test hears only its own.
  heard();
});

test('what fills an empty bag is told as one', () => {
  data.bag.resetBagData();
  fill(Position.BAG, item(3, 8), item(4, 9));
  // The key -1 stands for all templates: one call instead of one each for 8 and 9.
  expect(heard()).toEqual([['propsInitBack'], ['bagSlotsChange'], ['itemCmdUpdateBagItem', 'itemCmdAdd', -1]]);
});

test('the list of a container is all that it holds', () => {
  // Ids 2 and 9007199254740993 are missing from this list, so both stacks of template 7 go: 23
  // becomes 0. Id 3 grows from 1 to 2, and id 4 is new.
  fill(Position.BAG, item(3, 8, 2), item(4, 9));
  expect([counts(), data.bag.usedGrid]).toEqual([[0, 2, 1], 2]);
  expect(heard()).toEqual([
    ['propsInitBack'],
    ['bagSlotsChange'],
    ['itemCmdUpdateBagItem', 'itemCmdSubDelete', 7],
    ['itemCmdUpdateBagItem', 'itemCmdUpdate', 8],
    ['itemCmdUpdateBagItem', 'itemCmdAdd', 9],
  ]);
  // The vault now holds a 7 as well, yet the bag's counts stay as they were.
  fill(Position.VAULT, item(5, 7));
  expect([data.vault.getItemCountByBaseId(7), counts()]).toEqual([1, [0, 2, 1]]);
});

// Each row changes the same starting bag. Id 2 shrinking from 3 to 1 leaves 20 + 1 = 21; turning
// into template 9 it takes its 3 away from the 23 and counts as one 9.
test.each<[what: string, item: ReturnType<typeof item>, counts: number[], heard: unknown[][]]>([
  ['is new', item(4, 9), [23, 1, 1], [['propsAddBack'], ['itemCmdUpdateBagItem', 'itemCmdAdd', 9]]],
  ['changes', item(2, 7, 1), [21, 1, 0], [['propsAddBack'], ['itemCmdUpdateBagItem', 'itemCmdUpdate', 7]]],
  ['becomes another', item(2, 9), [20, 1, 1], [['propsAddBack'], ['itemCmdUpdateBagItem', 'itemCmdUpdate', 9]]],
  [
    'gets a mark',
    item(3, 8, 1, 101),
    [23, 1, 0],
    [['updateMark'], ['propsAddBack'], ['itemCmdUpdateBagItem', 'itemCmdUpdate', 8]],
  ],
  [
    'is used up',
    item('9007199254740993', 7, 0),
    [3, 1, 0],
    [['propsAddBack'], ['itemCmdUpdateBagItem', 'itemCmdSubDelete', 7]],
  ],
  ['was gone before', item(4, 9, 0), [23, 1, 0], [['propsAddBack']]],
])('an item %s', (_, changed, left, told) => {
  pushes.handleItemUpdate({ btPosition: Position.BAG, item: changed });
  expect([counts(), heard()]).toEqual([left, told]);
});

test('a stack of the vault that is taken out leaves no empty one', () => {
  fill(Position.VAULT, item(5, 7, 2), item(6, 8));
  pushes.handleItemUpdate({ btPosition: Position.VAULT, item: item(5, 7, 0) });
  expect([Object.keys(data.vault.items), counts()]).toEqual([['6'], [23, 1, 0]]);
});

test('what the role wears is found by its place, until it is taken off', () => {
  vi.spyOn(EquipTpl, 'queryByID').mockReturnValue({ index: 2, reqClass: ClassType.ALL } as EquipTpl);
  vi.spyOn(ItemTpl, 'queryByID').mockReturnValue({ id: 9, type: ItemType.EQUIP } as ItemTpl);
  // The item is put in by way of its class and looked up here in the main role's equipment, at the
  // place 2 that its equipment template names.
  const worn = () => data.mainRole.equipment.indexItems[2]?.i64Id;
  pushes.handleItemUpdate({ btPosition: Position.WORN, item: item(4, 9) });
  expect(worn()).toBe(4);
  pushes.handleItemDel({ btPosition: Position.WORN, i64Id: 4 });
  expect(worn()).toBeUndefined();
  // `beforeEach` fakes only `ItemTpl` anew, so this fake would otherwise stay for the tests that
  // follow.
  vi.mocked(EquipTpl.queryByID).mockRestore();
  vi.mocked(ItemTpl.queryByID).mockRestore();
});

test('an item goes; one that is not there only says so', () => {
  // The other stack still has 3 of template 7, yet the type is 'itemCmdSubDelete': here it speaks
  // of the stack, not of the template's total.
  pushes.handleItemDel({ btPosition: Position.BAG, i64Id: '9007199254740993' });
  expect([counts(), heard()]).toEqual([
    [3, 1, 0],
    [['propsDeleteBack'], ['itemCmdUpdateBagItem', 'itemCmdSubDelete', 7]],
  ]);
  pushes.handleItemDel({ btPosition: Position.BAG, i64Id: 99 });
  // With `updateUI` false the item goes without a call, so the one 'propsDeleteBack' below belongs
  // to id 99.
  pushes.handleItemDel({ btPosition: Position.BAG, i64Id: 3 }, false);
  expect([counts(), heard()]).toEqual([[3, 0, 0], [['propsDeleteBack']]]);
});

test('a bag has room until it is full', () => {
  // Until the server has told the number of slots, the room counts as endless.
  expect([data.bag.full, data.bag.leftGrid]).toEqual([false, Number.POSITIVE_INFINITY]);
  pushes.handleSlots({ btBagType: Position.BAG, btMaxSlots: 3 });
  expect([data.bag.full, data.bag.leftGrid]).toEqual([true, 0]);
  data.bag.resetBagData();
  // Emptying the bag keeps its size: all 3 slots are free again.
  expect([counts(), data.bag.leftGrid]).toEqual([[0, 0, 0], 3]);
});

test('what the tables lack stays out of every container', () => {
  const told = vi.spyOn(NetUtils, 'submitErrorInfo').mockReturnValue();
  fill(Position.BAG, item(3, 8, 2), item(4, UNKNOWN));
  pushes.handleItemUpdate({ btPosition: Position.VAULT, item: item(5, UNKNOWN) });
  // One item in the bag, none in the vault, and one error told for each of the two unknown items.
  expect([data.bag.usedGrid, data.vault.usedGrid, told.mock.calls.length]).toEqual([1, 0, 2]);
});
