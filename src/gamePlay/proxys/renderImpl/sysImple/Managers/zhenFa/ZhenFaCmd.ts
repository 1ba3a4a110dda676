/** Commands of battle arrays. */
export class ZhenFaCmd {
  static readonly REQ_OPER = '3.234';
  static readonly MSG_INFO = '3.235';
  static readonly RET_OPER = '3.236';
}
