import type { Keeper } from '../Keeper';
import { Altar } from './Altar';
import { Antiques } from './Antiques';
import { Arrays } from './Arrays';
import { Artifacts } from './Artifacts';
import { Arts } from './Arts';
import { Badges } from './Badges';
import { Beasts } from './Beasts';
import { Beauties } from './Beauties';
import { Charms } from './Charms';
import { Deputies } from './Deputies';
import { Digs } from './Digs';
import { DivineGear } from './DivineGear';
import { Drums } from './Drums';
import { Eggs } from './Eggs';
import { Fairies } from './Fairies';
import { Forge } from './Forge';
import { Gems } from './Gems';
import { Grimoires } from './Grimoires';
import { Guardians } from './Guardians';
import { GuildSkills } from './GuildSkills';
import { Home } from './Home';
import { Inscriptions } from './Inscriptions';
import { Observatory } from './Observatory';
import { Offerings } from './Offerings';
import { Pets } from './Pets';
import { Pills } from './Pills';
import { Ranks } from './Ranks';
import { Relics } from './Relics';
import { Runes } from './Runes';
import { SkillBreaks } from './SkillBreaks';
import { Skills } from './Skills';
import { StarLords } from './StarLords';
import { StarMaps } from './StarMaps';
import { Techniques } from './Techniques';
import type { Track } from './Track';
import { Treasures } from './Treasures';
import { Weapons } from './Weapons';

/** All of them. Where several take the same things, those that make most of them come first. */
export const tracks: readonly (new (keeper: Keeper) => Track)[] = [
  Forge,
  Relics,
  Techniques,
  Arts,
  Skills,
  SkillBreaks,
  Pets,
  StarMaps,
  Guardians,
  Weapons,
  Treasures,
  Beasts,
  Drums,
  Digs,
  Antiques,
  Artifacts,
  Inscriptions,
  Badges,
  Runes,
  Gems,
  Charms,
  Home,
  Observatory,
  Eggs,
  GuildSkills,
  Offerings,
  StarLords,
  Altar,
  Deputies,
  Grimoires,
  Pills,
  Ranks,
  DivineGear,
  Fairies,
  Arrays,
  Beauties,
];
