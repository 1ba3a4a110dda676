/*
 * Plays the server's part for the vault. It holds the piles in a map, sends them at login, and
 * moves items in on "3.8" and out on "3.29". Both go through `set`, which changes the map and
 * tells the client at once; the answer then lists the entries that moved.
 */
import type { Item } from '#sample';
import { noRoomFor, sample } from '#sample';

/** Where the client keeps it. */
const VAULT = 2;
/** Results of "3.29". */
const Ret = { DONE: 0, NOT_HERE: 1 } as const;

/** Keeps items apart from the bag. */
export default sample((player) => {
  const piles = new Map<string, Item>();
  const tell = (item: Item) => player.send('3.2', { btPosition: VAULT, item });
  const set = (id: string, dwBaseID: number, dwCount: number) => {
    const item: Item = { i64ItemID: id, dwBaseID, dwCount, btLocation: VAULT, btIndex: 0, nparm: 0 };
    if (dwCount) piles.set(id, item);
    else piles.delete(id);
    // A count of 0 is sent as well, so that the client learns that the pile is gone.
    tell(item);
  };
  return {
    opensWith: 112, // 储物袋
    login: () => player.send('3.3', { btPosition: VAULT, btOpenCount: 200, items: [...piles.values()] }),
    '3.8': ({ items }) => {
      const moved = items.filter(({ i64id, itemnum }) => {
        const kind = player.kindOf(i64id);
        const count = Number(itemnum);
        const canLie = !!player.row('mydb_item_base_tbl_utf8', kind)?.['vault|d'];
        // `putAway` comes last, so that an entry that fails another check takes nothing from the
        // bag.
        if (!canLie || !Number.isInteger(count) || count < 1 || !player.putAway(i64id, count)) return false;
        // One pile of each kind, under a number of its own.
        const id = `${kind}`;
        // `set` takes the new total: 3 added to a pile of 2 are sent as 5.
        set(id, kind, (piles.get(id)?.dwCount ?? 0) + count);
        return true;
      });
      player.send('3.8', { items: moved });
    },
    '3.29': ({ items }) => {
      let refusal: number = Ret.NOT_HERE;
      const moved = items.filter(({ i64id, itemnum }) => {
        const pile = piles.get(`${i64id}`);
        const count = Number(itemnum);
        if (!pile || !Number.isInteger(count) || count < 1 || count > pile.dwCount) return false;
        const taken = `${pile.dwBaseID}_${count}`;
        refusal = noRoomFor(player, taken);
        if (refusal) return false;
        set(`${i64id}`, pile.dwBaseID, pile.dwCount - count);
        player.gain(taken);
        return true;
      });
      // One moved entry is enough for `DONE`. If none moved, the code is that of the last check
      // for room, or `NOT_HERE` when no entry came that far.
      player.send('3.29', { items: moved, thecode: moved.length ? Ret.DONE : refusal });
    },
  };
});
