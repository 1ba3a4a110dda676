import type { Written } from '../players/written';

/** As the board shows it. */
const MOST = 50;
const LONGEST = 30;

interface Comment {
  readonly commentid: number;
  readonly rolename: string;
  readonly comment: string;
  readonly thumbsup: Set<string>;
  readonly stamp: Set<string>;
}
interface Board {
  readonly comments: Comment[];
  readonly likes: Set<string>;
}
interface Asked {
  readonly guid: string;
  readonly heroid: number;
  readonly commentid: number;
  readonly state: number;
  readonly comment: string;
}
type Reply = { readonly errMsg: unknown; readonly errHeroMsg?: unknown };

/** What is told to the player. */
class Refusal extends Error {}

const STRANGER = '请先登录';
const FLAWS = {
  empty: '评论不能为空',
  long: `评论最多${LONGEST}个字`,
  banned: '评论中含有不合适的字词，请修改',
} as const;

/** First words, so that no hero stands alone. */
const FIRST = [
  ['渡口老何', '雾里听见脚步声，就知道可以放心睡了。'],
  ['阿苇', '上次借的伞还没还，下次见面一定还。'],
  ['半盏灯', '一起走过长堤，鞋底磨平了，话没说完。'],
  ['鸣渊拾音人', '不爱说话，但会把最后一块饼留给你。'],
] as const;

/** What players say of heroes: a service of its own, which the game server knows nothing of. */
export class Comments {
  private readonly _boards = new Map<number, Board>();
  private _lastId = 0;

  /** Requests say who writes by an id alone: the name that they bring could be anybody's. */
  constructor(
    private readonly _read: (typed: string, longest: number) => Written,
    private readonly _nameOf: (guid: string) => string | undefined,
  ) {}

  private readonly _answers: Readonly<Record<string, (asked: Asked) => Reply>> = {
    get_comment: ({ guid, heroid }) => {
      const { comments, likes } = this._boardOf(heroid);
      return { errMsg: comments.map((comment) => shown(comment, guid)), errHeroMsg: [liked(likes, guid)] };
    },
    id_comment: ({ comment, guid, heroid }) => {
      const name = this._nameOf(guid);
      if (!name) throw new Refusal(STRANGER);
      const { flaw, text } = this._read(comment, LONGEST);
      if (flaw) throw new Refusal(FLAWS[flaw]);
      const { comments } = this._boardOf(heroid);
      comments.unshift(this._make(name, text));
      comments.splice(MOST);
      return { errMsg: '' };
    },
    id_like: ({ guid, heroid, state }) => {
      const { likes } = this._boardOf(heroid);
      vote(likes, guid, state);
      return { errMsg: [liked(likes, guid)] };
    },
    id_thumbsup: (asked) => this._vote(asked, 'thumbsup'),
    id_stamp: (asked) => this._vote(asked, 'stamp'),
  };

  /** Whatever comes, the answer is one that the board can read. */
  answer(body: string): object {
    const { body: asked, cmd } = parse(body);
    try {
      if (typeof cmd !== 'string' || !Object.hasOwn(this._answers, cmd)) throw new Refusal('留言板听不懂这句话');
      return reply({ cmd, errCode: 0, ...this._answers[cmd](readAsked(asked)) });
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return reply({ cmd, errCode: 1, errMsg: error.message });
    }
  }

  private _vote({ commentid, guid, state }: Asked, kind: 'thumbsup' | 'stamp'): Reply {
    const comment = [...this._boards.values()]
      .flatMap(({ comments }) => comments)
      .find((one) => one.commentid === commentid);
    if (!comment) throw new Refusal('这条评论已经不在了');
    vote(comment[kind], guid, state);
    const { histhumbsup, hisstamp, stamp, thumbsup } = shown(comment, guid);
    return { errMsg: [{ commentid, sumthumbsup: thumbsup, histhumbsup, sumstamp: stamp, hisstamp }] };
  }

  private _boardOf(hero: number): Board {
    const known = this._boards.get(hero);
    if (known) return known;
    const comments = FIRST.filter((_, i) => (hero + i) % 2).map(([name, text]) => this._make(name, text));
    const board = { comments, likes: new Set<string>() };
    this._boards.set(hero, board);
    return board;
  }

  private _make(rolename: string, comment: string): Comment {
    return { commentid: ++this._lastId, rolename, comment, thumbsup: new Set(), stamp: new Set() };
  }
}

const reply = (body: object): object => ({ cmd: 'cm_operTip', body });

function vote(votes: Set<string>, guid: string, state: number): void {
  if (state) votes.add(guid);
  else votes.delete(guid);
}

const liked = (likes: ReadonlySet<string>, guid: string) => ({ sumlike: likes.size, hislike: Number(likes.has(guid)) });

const shown = ({ stamp, thumbsup, ...comment }: Comment, guid: string) => ({
  ...comment,
  thumbsup: thumbsup.size,
  histhumbsup: `${Number(thumbsup.has(guid))}`,
  stamp: stamp.size,
  hisstamp: `${Number(stamp.has(guid))}`,
});

function parse(text: string): { readonly cmd?: unknown; readonly body?: unknown } {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

function readAsked(body: unknown): Asked {
  const { comment = '', commentid, guid, heroid, state } = (body ?? {}) as Partial<Asked>;
  if (!guid) throw new Refusal(STRANGER);
  const numbers = { commentid: Number(commentid ?? 0), heroid: Number(heroid ?? 0), state: Number(state ?? 0) };
  return { ...numbers, comment: `${comment}`, guid: `${guid}` };
}
