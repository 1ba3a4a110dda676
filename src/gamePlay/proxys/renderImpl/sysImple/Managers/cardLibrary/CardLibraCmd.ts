export class CardLibraCmd {
  static readonly MSG_INFO = '3.230';
  static readonly REQ_GET = '3.231';
  static readonly RET_GET = '3.231';
  static readonly JIFEN_GET = '3.232';
  /** What a hero gives back; the answer is an operation's result. */
  static readonly RollBackReview = '3.233';
}
