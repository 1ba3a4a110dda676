import type { Person, Player, Settled } from '#sample';
import { numbers, ROLE_EXPERIENCE } from '#sample';
import { AdventureOptType } from '../AdventureOptType';
import { HuntRefusal } from './HuntRefusal';
import type { HuntStand } from './HuntStand';
import { asItems } from './Hunts';

/** Who shows a skin has all of its skills, and is so many times as strong as those whom it meets. */
const SHOW_RANK = 5;
const SHOW_LEAD = 2;

/** Battles for the next stage, and those that only show something. */
export class StageFights {
  private readonly _prizes = this._player.table('mydb_eleprize_tbl');

  constructor(
    private readonly _player: Player,
    private readonly _stand: HuntStand,
  ) {}

  challenge(): void {
    const player = this._player;
    const stand = this._stand;
    const refuse = (thecode: number): void =>
      player.send('7.15', { thecode, opttype: AdventureOptType.AOT_ELITEFIGHT });
    if (stand.info.finishedroundindex === stand.info.curroundindex) {
      refuse(HuntRefusal.BEATEN);
      return;
    }
    if (player.level < stand.stage()['开启挑战所需等级|d']) {
      refuse(HuntRefusal.LEVEL);
      return;
    }
    if (!player.teams[0].infos.length) {
      refuse(HuntRefusal.NO_HEROES);
      return;
    }
    const fought = stand.stage();
    player.play(player.fight(fought['副本编号|d']), (win) => this._settle(fought, win));
    player.did('stageFight');
  }

  /** Shows how somebody with a skin would win a battle. */
  show(index: number): void {
    const row = this._player.row('mydb_yulanzhandou_tbl', index);
    if (!row) return;
    const insid = row['预览副本|d'];
    const by = this._showing(Number(row['预览英雄|s']), row['展示模型|d'], insid);
    this._player.send('7.11', this._player.battle({ insid, by, isShow: true }).record);
  }

  private _settle(fought: ReturnType<typeof this._stand.stage>, win: boolean): Settled {
    const stand = this._stand;
    if (!win) this._player.did('stageLost');
    // Another battle for it may have been won before.
    if (!win || fought['序号|d'] <= stand.info.finishedroundindex) return { result: { expdetail: stand.expdetail(0) } };
    const prize = this._prizes.find((row) => row['通关奖励索引|d'] === fought['通关奖励索引|d'])?.['奖励预览|s'] ?? '';
    const gains = prize.split('|').map((gain) => gain.split('_').map(Number) as [number, number]);
    const isCurrency = ([item]: readonly [number, number]) => item > 701000;
    const detail = stand.expdetail(gains.find(([item]) => item === ROLE_EXPERIENCE)?.[1] ?? 0);
    stand.give(gains);
    stand.info.finishedroundindex = fought['序号|d'];
    this._player.did('stagePass');
    stand.info.curroundindex = Math.min(stand.stages.length, stand.info.finishedroundindex + 1);
    const items = asItems(gains.filter((gain) => !isCurrency(gain)));
    return { tell: () => stand.sync(), result: { expdetail: detail, res: asItems(gains.filter(isCurrency)), items } };
  }

  /** A hero that nobody needs to have, alone against those whom it can beat in some rounds. */
  private _showing(cardid: number, skin: number, insid: number): Person {
    const foes = numbers(this._player.row('mydb_insgenmon_tbl', insid)?.['刷怪|s']).flatMap(
      ([id]) => this._player.row('mydb_monster_tbl', id) ?? [],
    );
    const lev = Math.max(...foes.map((foe) => foe['等级|d']));
    const power = SHOW_LEAD * foes.reduce((sum, foe) => sum + Number(foe['展示战力|d']), 0);
    const fighter = { cardid, cardonlyid: 1, lev, insqua: SHOW_RANK, postype: 0, bonus: { skin } };
    const { id, level, look, name } = this._player;
    return { id, name, level, look, power, fighters: [fighter] };
  }
}
