import type { Player } from '#sample';
import { featureOf } from '../featureOf';
import { Walkers } from '../Walkers';
import type { MapMonsters } from './MapMonsters';
import type { MapPlace } from './MapPlace';
import { distance } from './MapPlace';
import { LATE, ME, OwnSkills } from './OwnSkills';

/** Where a role comes to the world: the square at the ferry. */
const SQUARE: MapPlace = { map: 1, x: 22, y: 37 };
const DEAD = 1;
/** Seconds until the fallen are back. */
const RISES = 5;
const REFUSED = 1;
const FULL = 1000;

/** A role on the world map: where it stands, what is left of its life, and its skills. */
export class OwnWalk {
  private readonly _gates = this._player.table('mydb_mapgate_tbl');
  private readonly _walkers = Walkers.of(this._player);
  private readonly _skills = new OwnSkills(this._player, this._monsters, (power) => {
    this._life = Math.min(FULL, this._life + 10 * power);
    this._tellLife();
  });
  private _place = SQUARE;
  private _isThere = false;
  private _life = FULL;
  private _rises = 0;
  private _line = 0;

  constructor(
    private readonly _player: Player,
    private readonly _monsters: MapMonsters,
  ) {}

  enter(): void {
    this._isThere = true;
    if (this._life) this._arrive();
    else this._rise();
  }

  leave(): void {
    this._isThere = false;
    this._skills.disturb();
    this._walkers.leave(this._player);
  }

  tellFeature(): void {
    const feature = { ...featureOf(this._player, this._life, FULL), isPlayer: true };
    this._player.send('2.15', { dwTmpId: ME, feature });
  }

  /** What the player is told of each new day knows nothing of the map. */
  newDay(): void {
    if (this._isThere) this._tellLife();
  }

  pass(): void {
    if (!this._isThere) return;
    this._walkers.dropAbsent();
    if (this._rises && this._player.now >= this._rises) this._rise();
    this._skills.pass(this._place);
    this._suffer();
    this._monsters.comeBack(this._place.map);
  }

  /** To a cell beside this one; gates lead on to other maps. */
  step(x: number, y: number): void {
    if (!this._isThere) return;
    const { map } = this._place;
    const row = this._player.row('mydb_mapinfo_tbl', map)!;
    const isIn = x >= 0 && y >= 0 && x < row['width|d'] && y < row['height|d'];
    if (!this._life || !isIn || distance(this._place, { x, y }) > LATE) {
      const { x: ncurx, y: ncury } = this._place;
      this._player.send('2.16', { dwTmpId: ME, moveerrorcode: REFUSED, ncurx, ncury });
      return;
    }
    this._skills.disturb();
    this._place = { map, x, y };
    const gate = this._gates.find((each) => each['mapId|d'] === map && each['gateX|d'] === x && each['gateY|d'] === y);
    if (!gate) {
      this._walkers.move(this._player, this._place);
      return;
    }
    this._place = { map: gate['dMapId|d'], x: gate['dGateX|d'], y: gate['dGateY|d'] };
    this._arrive();
  }

  cast(wish: Parameters<OwnSkills['cast']>[0]): void {
    if (this._isThere && this._life) this._skills.cast(wish, this._place);
  }

  /** The role stands on a map: it sees who is there. */
  private _arrive(): void {
    const player = this._player;
    const { map: mapid, x: ncurx, y: ncury } = this._place;
    this._line++;
    player.send('2.1', { mapid, ncurx, ncury, dwTmpId: ME, dir: 4, m_byDefaultFace2: 4, currentLine: this._line });
    this.tellFeature();
    player.send('121.8', { skills: this._skills.rows.map((row) => ({ itemid: row['id|d'], itemcount: 1 })) });
    this._tellLife();
    this._monsters.showOn(mapid);
    this._walkers.enter(player, this._place);
  }

  private _tellLife(): void {
    const life = { nNowHP: this._life, nMaxHp: FULL, nNowMp: 0, nMaxMp: 0, balancetype: 1 };
    this._player.send('121.4', { dwtmpid: ME, ...life });
    this._walkers.live(this._player, this._life);
  }

  /** Monsters strike back. */
  private _suffer(): void {
    for (const blow of this._monsters.blowsAt(this._place)) {
      if (!this._life) return;
      this._life = Math.max(0, this._life - Math.ceil(FULL * blow));
      this._tellLife();
      if (this._life) continue;
      this._skills.disturb();
      this._rises = this._player.now + RISES;
      this._player.send('121.5', { dwTmpId: ME, curLifeState: DEAD });
    }
  }

  /** The fallen are back at the square. */
  private _rise(): void {
    this._rises = 0;
    this._life = FULL;
    this._place = SQUARE;
    this._arrive();
    this._player.send('121.5', { dwTmpId: ME, curLifeState: 0 });
  }
}
