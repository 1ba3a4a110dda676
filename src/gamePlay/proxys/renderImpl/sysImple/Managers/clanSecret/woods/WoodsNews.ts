import type { Guild, Player } from '#sample';
import { lookOf } from '#sample';
import type { GuildWoods, Hurt, Realm } from './GuildWoods';

/** What members hear of the hunt. */
export class WoodsNews {
  constructor(
    private readonly _player: Player,
    private readonly _woods: GuildWoods,
  ) {}

  tell(to: Player, guild: Guild, type: number): void {
    const realm = this._woods.woodsOf(guild).realms.get(type);
    const own = realm?.hurt.get(`${to.id}`);
    to.send('6.130', {
      nType: type,
      nIndex: realm?.level ?? 1,
      buffId: realm?.buffs ?? [],
      nBegintime: realm?.begin ?? 0,
      nPlayNum: realm?.played.get(`${to.id}`) ?? 0,
      nBuyNum: realm?.bought.get(`${to.id}`) ?? 0,
      nHpVal: realm?.life ?? this._woods.lifeOf(type, 1),
      myInfo: own ? this._rankOf(own) : null,
    });
  }

  tellRanking(to: Player, guild: Guild, type: number): void {
    const realm = this._woods.woodsOf(guild).realms.get(type);
    to.send('6.131', { infos: realm ? this._woods.ranked(realm).map((each) => this._rankOf(each)) : [] });
  }

  tellAll(guild: Guild, realm: Realm): void {
    const { open, realms } = this._woods.woodsOf(guild);
    if (realms.get(open) === realm) for (const each of this._woods.guilds.present(guild)) this.tell(each, guild, open);
  }

  private _rankOf({ damage, person }: Hurt) {
    return {
      onlyId: person.id,
      headId: lookOf(this._player, person),
      headframeId: person.frame ?? 0,
      szName: person.name,
      nVal: damage,
    };
  }
}
