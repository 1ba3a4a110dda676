/** The fields of records that are laid out field after field, and how many bytes they take. */
export class BytesType {
  static readonly BOOL = 'bool';
  static readonly BYTE = 'byte';
  static readonly UBYTE = 'unsignedByte';
  static readonly SHORT = 'short';
  static readonly INT = 'int';
  static readonly UINT = 'uint';
  static readonly INT64 = 'int64';
  static readonly INT64_NUMBER = 'int64_number';
  static readonly CHAR = 'char';
  static readonly BYTES = 'bytes';
  static readonly ELONGATE_BYTES = 'elongate_bytes';

  static readonly BOOL_LENGTH = 1;
  static readonly BYTE_LENGTH = 1;
  static readonly UBYTE_LENGTH = 1;
  static readonly SHORT_LENGTH = 2;
  static readonly INT_LENGTH = 4;
  static readonly UINT_LENGTH = 4;
  static readonly INT64_LENGTH = 8;
  static readonly INT64_NUMBER_LENGTH = 8;

  static readonly ROLE_NAME_LENGTH = 48;
  static readonly MAP_NAME_LENGTH = 48;
  static readonly MAX_NAME_LEN = 48;
  static readonly PET_NAME_LENGTH = 16;
  static readonly MAIL_NAME_LENGTH = 64;
  static readonly MAIL_CONTENT_LENGTH = 512;
  static readonly MAIL_ITEMS_LENGTH = 255;
  static readonly MAIL_TYPE_LENGTH = 50;
  static readonly GM_NOTICE_LENGTH = 400;
  static readonly MAX_RETSTR_LEN = 50;
  static readonly GUILD_NAME_LENGTH = 30;
  static readonly GUILD_NOTICE_LENGTH = 100;
  static readonly GUILD_SUBNAME_LENGTH = 70;
  static readonly GUILD_SUBTITLE_LENGTH = 105;
  static readonly GUILD_WEEK_MSG_LENGTH = 355;
  static readonly GUILD_ALIAS_NAME_LENGTH = 12;
  static readonly GUILD_LOG_LEN = 100;
  static readonly TIME_LENGTH = 11;
  static readonly CODE_LEGNTH = 32;
  static readonly CONSIGN_LENGTH = 32;
  static readonly SP_VIP_INFO_LENGTH = 2048;
  static readonly MAX_TEXT_LABLE = 121;
  static readonly MAX_LABLE_NAME_LEN = 16;
  static readonly MAX_CHONGZHI_TEXT = 201;
  static readonly MAX_OSA2_TEXT = 401;

  static readonly EM_INDEX_MAX = 8;
  static readonly LABLE_MAX_ICONS = 4;
  static readonly LABLE_CHANGE_ICONS = 5;
  static readonly MAX_LABLE_NUM = 40;
  static readonly RANK_COUNT_BY_ACT = 10;
  static readonly MAX_BUY_COUNT = 3;
}
