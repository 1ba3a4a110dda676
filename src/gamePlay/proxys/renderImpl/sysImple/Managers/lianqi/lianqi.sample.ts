/*
 * Plays the server's part for artifacts: it keeps the refined levels, checks and pays each
 * request, and answers with messages 30.20 and 30.21. Suits are never stored but worked out from
 * the artifact levels whenever they are needed. The adds hook gives a hero the attributes that
 * apply to its job, and those of the suits.
 */
import type { Answers, Row } from '#sample';
import { sample } from '#sample';
import { LianQiOperate } from './LianQiOperate';

const Result = {
  EC_INVALID_OPERATE: 1,
  EC_NO_CONFIG: 2,
  EC_GF_MAX_LV: 3,
  EC_UNLOCK: 4,
  EC_NO_ITEM: 5,
  EC_REP_UNLOCK: 6,
  EC_NO_UNLOCK: 9,
};
const FUNCTION = 66410000;
/** Where treasures of the bag are worn. */
const SLOT = 4;
/** Those who begin so late have embers to refine with. */
const FIRST = '664100_120|206003_60|206004_20';

type Level = Row<'mydb_lianqi_tbl'>;

/** The main character refines artifacts: the treasures of the heroes open their grades, and each grade forms a suit. */
export default sample((player): Answers => {
  const artifacts = new Map<number, Level[]>();
  for (const row of player.table('mydb_lianqi_tbl'))
    artifacts.set(row['标识ID|d'], [...(artifacts.get(row['标识ID|d']) ?? []), row]);
  const suits = player.table('mydb_lianqitaozhuang_tbl');
  const opens = player.row('mydb_FunctionOpen_tbl', FUNCTION)!['开启等级|d'];
  const levels = new Map<number, number>();
  // The total last sent; -1 until the first report, so that lookAgain stays quiet before it.
  let told = -1;

  const isTreasure = (id: number): boolean => player.row('mydb_item_equip_tbl', id)?.['index|d'] === SLOT;
  const treasures = (): number =>
    [...player.heroes.values()].reduce((sum, { cardonlyid, yibaolv = 0 }) => {
      const worn = player.wornBy(cardonlyid).filter(({ dwBaseID }) => isTreasure(dwBaseID));
      // A hero counts with yibaolv plus the gemstoneID of each treasure worn: 5 with pieces of 2
      // and 3 makes 10.
      return sum + yibaolv + worn.reduce((all, { gemstoneID = 0 }) => all + gemstoneID, 0);
    }, 0);
  /** The highest level that all artifacts of the suit are good for. */
  const suitsNow = () => {
    // An artifact never refined counts as 0, so one missing piece holds back its whole grade. With
    // levels 3, 2, 4 and 2 the lowest is 2, and the last row asking for no more than 2 applies.
    const lowest = new Map<number, number>();
    for (const [sign, [{ '档次|d': grade }]] of artifacts)
      lowest.set(grade, Math.min(lowest.get(grade) ?? Number.POSITIVE_INFINITY, levels.get(sign) ?? 0));
    return [...lowest].flatMap(
      ([id, level]) => suits.findLast((row) => row['ID|d'] === id && row['装备所需等级|d'] <= level) ?? [],
    );
  };
  const tell = (): void => {
    told = treasures();
    player.send('30.21', {
      fabaolev: told,
      xqinfos: Array.from(levels, ([id, lev]) => ({ id, lev })),
      tzinfos: suitsNow().map((row) => ({ id: row['ID|d'], lev: row['套装等级|d'] })),
    });
  };

  const refine = (sign: number, operate: number): number => {
    const rows = artifacts.get(sign);
    const level = levels.get(sign) ?? 0;
    const row = rows?.find((each) => each['等级|d'] === level);
    if (!row) return Result.EC_NO_CONFIG;
    // Unlocking is refused once there is a level. An unknown operation such as 7 on a locked
    // artifact gives EC_INVALID_OPERATE.
    if (operate === LianQiOperate.Unlock ? level > 0 : operate !== LianQiOperate.LevelUp)
      return level ? Result.EC_REP_UNLOCK : Result.EC_INVALID_OPERATE;
    if (operate === LianQiOperate.LevelUp && !level) return Result.EC_NO_UNLOCK;
    if (!row['升级后等级|d']) return Result.EC_GF_MAX_LV;
    if (treasures() < row['解锁需要法宝总等级|d']) return Result.EC_UNLOCK;
    // Paying comes last, so a request refused above costs nothing.
    if (!player.pay(row['升级道具消耗|s'])) return Result.EC_NO_ITEM;
    levels.set(sign, row['升级后等级|d']);
    return 0;
  };

  const lookAgain = (): void => {
    if (told >= 0 && treasures() !== told) tell();
  };

  return {
    opensWith: FUNCTION,
    begin: (level) => {
      if (level >= opens) player.gain(FIRST);
    },
    login: tell,
    // Treasures grow with their heroes, and go with them.
    heroChanged: lookAgain,
    passes: lookAgain,
    did: (what) => {
      if (what === 'jewelUp') tell();
    },
    adds: ({ cardid }) => {
      const job = player.row('mydb_cardobj_tbl', cardid)?.['职业|d'];
      const own = [...levels].flatMap(([sign, level]) => {
        const row = artifacts.get(sign)!.find((each) => each['等级|d'] === level)!;
        return row['属性生效职业|s'].split('|').includes(`${job}`) ? row['属性加成|s'] : [];
      });
      // Empty effects are dropped, or the joined string would get stray separators.
      return { attrs: [...own, ...suitsNow().map((row) => row['套装效果|s'])].filter(Boolean).join('|') };
    },
    '30.20': ({ baseid, operate }) => {
      const ret = refine(baseid, operate);
      if (!ret) {
        // The new state goes out before the answer, so the client can have the new level when it
        // handles 30.20.
        tell();
        player.allStrengthChanged();
      }
      player.send('30.20', { operate, ret, baseid });
    },
  };
});
