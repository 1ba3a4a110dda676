/** The sounds of those who walk on the map; empty ones are silent. */
export class ImpactSoundRes {
  static readonly BEATEN_MALE = 'Hit_M';
  static readonly BEATEN_FEMALE = 'Hit_W';
  static readonly DEATH_BAR = 'Death_M.mp3';
  static readonly DEATH_SOR = 'Death_W.mp3';
  static readonly DEATH_AMA = 'Death_W.mp3';
  static readonly WALK = 'walk';
  static readonly TRANSFER = '';
  static readonly WING_FLIP = 'FlyMount';
  static readonly HOOF_BEAT = 'GroundMount';
}
