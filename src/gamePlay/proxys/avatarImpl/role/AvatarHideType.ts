/** Why figures on the map are hidden. */
export class AvatarHideType {
  /** A story plays. */
  static readonly HIDE_DRAMA = 1;
  static readonly HIDE_GUILD_SAME = 2;
  static readonly HIDE_GUILD_OTHER = 3;
  static readonly HIDE_BEAUTY = 4;
  /** What skills show. */
  static readonly HIDE_SKILL = 5;
}
