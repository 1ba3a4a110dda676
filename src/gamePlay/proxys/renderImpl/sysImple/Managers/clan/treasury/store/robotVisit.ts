import type { Guild, Person, Player } from '#sample';
import { TreasuryMove } from '../TreasuryMove';
import { TreasuryStore } from './TreasuryStore';

/** Of so many lots, robots take some instead of bringing more: else the treasury would be full one day. */
const PLENTY = 10;

/** A robot brings or takes a lot, another kind each day. */
export function robotVisit(player: Player, guild: Guild, robot: Person, at: number): void {
  const lots = player.table('mydb_guildbaoku_tbl');
  const { 'item|d': item, 'treasuryItemCnt|d': lot } = lots[(Number(robot.id) + player.today) % lots.length];
  const store = TreasuryStore.of(guild, player);
  if (store.countOf(item, player.now) >= PLENTY * lot) store.take(item, lot, at, robot.name);
  else store.add(item, lot, TreasuryMove.PUT, at, robot.name);
}
