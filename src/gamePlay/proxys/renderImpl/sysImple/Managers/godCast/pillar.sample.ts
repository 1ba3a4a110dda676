import { FullLine, LoanMode, Loans, sample, Tries } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { BuffSide, FREE_CHALLENGES, PILLAR_FUNCTION, PillarCode, PillarOpt } from './pillarRules';

/** How `FullLine` numbers the pillar. */
const LINE = 6;
const ATTACK_RATE = 4;
/** Buffs to choose one of. */
const OFFERED = 3;

const sideOf = (buff: string): string => buff.split('_')[2] ?? '';
const statusOf = (buff: string): readonly [number, number] => {
  const [id = 0, level = 1] = buff.split('_').map(Number);
  return [id, level];
};

/** Some of "id_level_side_weight", each once, by their weights. */
function drawnOf(pool: string): string[] {
  const left = pool.split('|').map((buff) => ({ buff, weight: Number(buff.split('_')[3]) }));
  return Array.from({ length: Math.min(OFFERED, left.length) }, () => {
    let mark = Math.random() * left.reduce((sum, { weight }) => sum + weight, 0);
    const found = left.findIndex(({ weight }) => {
      mark -= weight;
      return mark < 0;
    });
    return left.splice(Math.max(0, found), 1)[0].buff;
  });
}

/** Floor after floor: who has won a battle there rests until the next one. */
export default sample((player) => {
  const rows = player.table('mydb_shenzhuzhidi_tbl');
  const loans = Loans.of(player, LoanMode.PILLAR);
  const line = new FullLine(player, LINE, { guests: () => loans.guests });
  const tries = new Tries(player, { free: FREE_CHALLENGES }, () => ({
    free: player.privilege(eTeQuanType.XIANTU_FIGHTNUM),
  }));
  const newFloor = () => ({
    cleared: new Set<number>(),
    heroes: new Set<number>(),
    guests: [] as { playerid: number | string; cardonlyid: number }[],
    arts: new Set<number>(),
    guardians: new Set<number>(),
    offered: [] as string[],
    chosen: [] as string[],
  });

  let floor = 1;
  let state = newFloor();
  let swept = 0;
  let isReset = false;
  let isFighting = false;
  let told = '';

  const floorRows = () => rows.filter((row) => row['层数|d'] === floor);
  const isOpen = (): boolean =>
    player.level >= (player.row('mydb_FunctionOpen_tbl', PILLAR_FUNCTION)?.['开启等级|d'] ?? 0);
  const isAllCleared = (): boolean => floorRows().every((row) => state.cleared.has(row['副本id|d']));
  const offer = (): void => {
    state.offered = isAllCleared() ? [] : drawnOf(floorRows()[0]['随机buff|s']);
  };
  const sweepsLeft = (): number => Math.max(0, player.privilege(eTeQuanType.XIANTU_SWEPT) - swept);
  const privileges = (): string =>
    `${player.privilege(eTeQuanType.XIANTU_SWEPT)} ${player.privilege(eTeQuanType.XIANTU_FIGHTNUM)}`;

  const tell = (): void => {
    told = privileges();
    player.send('30.16', {
      floor,
      ins: [...state.cleared],
      challenge: tries.left,
      swept: sweepsLeft(),
      cards: [...state.heroes],
      godweapon: [...state.arts],
      guardianIds: [...state.guardians],
      buff: state.offered,
      buffed: state.chosen,
      hired: state.guests,
    });
  };

  /** Whom and what a line-up brings along. */
  const broughtBy = () => {
    const { godweapons, guardianspiritid = 0 } = line.terms.line!;
    const { pos1 = 0, pos2 = 0, pos3 = 0 } = godweapons ?? {};
    return { arts: [pos1, pos2, pos3].filter((art) => art > 0), guardian: guardianspiritid };
  };
  const faultOfLine = (): number => {
    const { arts, guardian } = broughtBy();
    if (!line.canFight) return PillarCode.EC_FORMATION;
    const isGone = line.heroes.some((id) => !player.heroes.has(id) && !line.guests.has(id));
    if (isGone) return PillarCode.EC_FORMATION;
    const isUsed = (id: number): boolean =>
      state.heroes.has(id) || (line.guests.has(id) && state.guests.some(({ cardonlyid }) => cardonlyid === id));
    if (line.heroes.some(isUsed)) return PillarCode.EC_USED;
    if (arts.some((art) => state.arts.has(art))) return PillarCode.EC_USED_GODWEAPON;
    return state.guardians.has(guardian) ? PillarCode.EC_USED_GUARDIANSPIRIT : 0;
  };

  const won = (insid: number): string => {
    const { arts, guardian } = broughtBy();
    state.cleared.add(insid);
    for (const id of line.heroes) {
      const guest = line.guests.get(id);
      if (guest) state.guests.push({ playerid: `${guest.owner}`, cardonlyid: id });
      else state.heroes.add(id);
    }
    for (const art of arts) state.arts.add(art);
    if (guardian > 0) state.guardians.add(guardian);
    line.clear();
    line.tell();
    if (!isAllCleared()) {
      offer();
      return '';
    }
    const reward = floorRows()[0]['本层奖励|s'];
    if (rows.some((row) => row['层数|d'] === floor + 1)) {
      floor++;
      state = newFloor();
      isReset = false;
    }
    offer();
    return reward;
  };

  const fight = (insid: number): number => {
    const row = floorRows().find((each) => each['副本id|d'] === insid);
    if (!row) return PillarCode.EC_NO_INS;
    if (isFighting) return PillarCode.EC_FIGHTING;
    if (state.cleared.has(insid)) return PillarCode.EC_PASS;
    if (!tries.left) return PillarCode.EC_COUNT;
    if (state.offered.length) return PillarCode.EC_BUFF_NULL;
    const fault = faultOfLine();
    if (fault) return fault;
    const chosen = (side: string) => state.chosen.filter((buff) => sideOf(buff) === side).map(statusOf);
    const ofFloor = (buffs: string) => buffs.split('|').filter(Boolean).map(statusOf);
    const { record } = player.battle({
      insid,
      line: line.terms.line,
      bonus: { attrs: `${ATTACK_RATE}_${player.privilege(eTeQuanType.XIANTU_BUFF)}` },
      statuses: [...ofFloor(row['我方buff|s']), ...chosen(BuffSide.OWN)],
      foeStatuses: [...ofFloor(row['敌方buff|s']), ...chosen(BuffSide.FOE)],
    });
    isFighting = true;
    player.play(record, (win) => {
      isFighting = false;
      if (win) tries.take();
      const items = win ? won(insid) : '';
      const code = win ? PillarCode.EC_SUCC : PillarCode.EC_FAIL;
      const told = { opt: PillarOpt.FIGHT, floor: row['层数|d'], insid, code };
      return {
        items,
        tell: () => {
          tell();
          player.send('30.17', told);
        },
      };
    });
    return 0;
  };

  const sweep = (insid: number): number => {
    const row = floorRows().find((each) => each['副本id|d'] === insid);
    if (!row) return PillarCode.EC_NO_INS;
    if (!sweepsLeft()) return PillarCode.EC_SWEPT_COUNT;
    swept++;
    player.award(row['扫荡奖励|s']);
    return PillarCode.EC_SWEPT_SUCC;
  };

  const reset = (): number => {
    if (isFighting) return PillarCode.EC_FIGHTING;
    if (isAllCleared()) return PillarCode.EC_ALLPASS;
    if (!state.cleared.size) return PillarCode.EC_RESET_UNSUCC;
    if (isReset) return PillarCode.EC_RESET_ED;
    isReset = true;
    state = newFloor();
    offer();
    return PillarCode.EC_RESET_SUCC;
  };

  const choose = (index: number): number => {
    const buff = state.offered[index];
    if (!state.offered.length) return PillarCode.EC_BUFF_EXIST;
    if (buff === undefined) return PillarCode.EC_BUFF_NULL;
    state.chosen.push(buff);
    state.offered = [];
    return 0;
  };

  const ask = (opt: number, insid: number, buffindex: number): number | undefined => {
    if (opt === PillarOpt.FIGHT) return fight(insid);
    if (opt === PillarOpt.SWEEP) return sweep(insid);
    if (opt === PillarOpt.RESET) return reset();
    return opt === PillarOpt.BUFF ? choose(buffindex) : undefined;
  };

  return {
    opensWith: PILLAR_FUNCTION,
    login: () => {
      if (!state.offered.length && !state.chosen.length) offer();
      line.tell();
      tell();
    },
    newDay: () => {
      swept = 0;
      isReset = false;
      tell();
    },
    passes: () => {
      if (told !== privileges()) tell();
    },
    '30.17': ({ buffindex, floor: asked, insid, opt }) => {
      const fault = isOpen() ? (asked === floor ? 0 : PillarCode.EC_NO_FLOOR) : PillarCode.EC_LOCK_FLOOR;
      const code = fault || ask(opt, insid, buffindex);
      if (code) player.send('30.17', { opt, floor: asked, insid, code });
      if (!fault && opt !== PillarOpt.FIGHT) tell();
    },
  };
});
