import type { Person, Player } from '#sample';
import { guildsOf, isPlayer, lookOf, toBytes } from '#sample';
import type { Convoy } from '../ConvoyRoad';
import type { EscortDay } from './EscortDay';

/** Robots show VIP levels below this one. */
const ROBOTS_VIP = 9;

/** What a player sees of the road. */
export class RoadNews {
  private readonly _guilds = guildsOf(this._player);

  constructor(
    private readonly _player: Player,
    private readonly _day: EscortDay,
  ) {}

  tellRoad() {
    return this._player.send('31.120', {
      playeronlyid: this._player.id,
      infos: this._day.road.seenBy(this._player).map((each) => ({
        ...this.summaryOf(each),
        tried: each.robbers.has(`${this._player.id}`),
      })),
    });
  }

  tellConvoy(id: Person['id']) {
    const convoy = this._day.road.find(id);
    const isThere = convoy && convoy.ends > this._player.now;
    this._player.send('31.121', {
      askeronlyid: this._player.id,
      detailInfo: isThere ? this._detailOf(convoy) : { playeronlyid: Number(id) || 0, quality: 0 },
    });
  }

  tellRecords(): void {
    this._day.road.unread.delete(this._player.id);
    const recinfos = this._day.road
      .recordsOf(this._player)
      .map(({ other, ...report }) => ({ ...report, targetname: other.name }));
    this._player.send('31.126', { recinfos });
  }

  summaryOf({ ends, goods, helper, multiple, owner, robbed }: Convoy) {
    const guild = this._guilds.of(owner);
    return {
      playeronlyid: owner.id,
      playername: toBytes(owner.name),
      playerlev: owner.level,
      fightscore: owner.power,
      headid: lookOf(this._player, owner),
      headframeid: owner.frame ?? 0,
      clanid: guild?.id ?? 0,
      playerviplev: isPlayer(owner) ? owner.vip.level : Number(owner.id) % ROBOTS_VIP,
      clanname: toBytes(guild?.name),
      quality: goods['任务品质|d'],
      escortendtick: ends,
      robbedcount: robbed,
      mulnum: multiple,
      assistname: toBytes(helper?.name),
      assistfightscore: helper?.power ?? 0,
    };
  }

  private _detailOf(convoy: Convoy) {
    const { playerviplev: viplev, robbedcount: robcount, ...summary } = this.summaryOf(convoy);
    const { fighters, array } = convoy.owner;
    const places = Array.from({ length: 6 }, (_, place) => fighters.find(({ postype }) => postype === place));
    return {
      ...summary,
      viplev,
      robcount,
      zhenfatype: array?.type ?? 0,
      assistonlyid: convoy.helper?.id ?? 0,
      cardinfos: places.map((hero) => ({ cardid: hero?.cardid ?? 0, cardlev: hero?.lev ?? 0 })),
    };
  }
}
