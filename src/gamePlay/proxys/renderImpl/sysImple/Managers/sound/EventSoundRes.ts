/** The sounds of common events; empty ones are silent. */
export class EventSoundRes {
  static readonly TASK_FINISH = '';
  static readonly FAILED = 'ty_low';
  static readonly LEVEL_UP = 'ty_levelup.mp3';
  /** One tone, for `playTone`. */
  static readonly STEP = 'step.mp3';
  static readonly DRINK_POTION = 'medicine';
  static readonly ITEM_DROP_START = 'flippy';
  static readonly ITEM_DROP_END = 'diaoluopu.mp3';
  static readonly ITEM_GOT = 'ty_obtain.mp3';
  static readonly ITEM_GOT_HUNT = 'ty_obtain1.mp3';
  static readonly PICK_UP_ITEM = 'pickup.mp3';
  static readonly UI_OPEN_OR_CLOSE = 'ty_switch.mp3';
  static readonly UI_BTN_CLICK = 'ty_onclick.mp3';
  static readonly PET_SOMMONED = 'SummonPet';
  static readonly REALM_CHANGE = 'StateAscension';
  static readonly GOLD_GOT = 'gold.mp3';
  static readonly SUCCESS = 'ty_victory.mp3';
  /** Before a battle: both sides, or its boss, then the call to begin. */
  static readonly MEET = 'meet.mp3';
  static readonly LOOM = 'loom.mp3';
  static readonly FIGHT = 'fight.mp3';
  static readonly CAST = 'cast.mp3';
  static readonly MISS = 'miss.mp3';
  static readonly FALL = 'fall.mp3';
  static readonly LAST_BLOW = 'last_blow.mp3';
  static readonly CARD_ROTATE = 'cardrotate.mp3';
  static readonly SKILL_UP = 'levelup.mp3';
  static readonly SUMMON_1 = 'ty_chouka1.mp3';
  static readonly SUMMON_2 = 'ty_chouka2.mp3';
  static readonly SUMMON_3 = 'ty_chouka3.mp3';
  static readonly SUMMON_BELL = 'ty_zhongming.mp3';
  static readonly SUMMON_OPEN = 'py_chouka.mp3';
  static readonly WISH_OPEN = 'py_xuyuan.mp3';
  static readonly DIVINE_OPEN = 'py_zhanbu.mp3';
  static readonly STAR_UP = 'ty_sxcg.mp3';
  static readonly FUNCTION_UP = 'ty_sj.mp3';
}
