import { StrTools } from '#game';

/** A comment as the board shows it. */
export interface HeroComment {
  readonly commentid: number;
  readonly rolename: string;
  readonly comment: string;
  readonly thumbsup: number;
  readonly stamp: number;
  /** The player's own votes. */
  readonly histhumbsup: boolean;
  readonly hisstamp: boolean;
  /** One of the first. */
  readonly fire: boolean;
}

export interface CommentAnswer {
  readonly cmd: string;
  readonly isRefused: boolean;
  /** The refusal, or what was asked for. */
  readonly errMsg: unknown;
  readonly errHeroMsg: unknown;
}

const REFUSED = 284; // 操作失败，请稍后再试
const HOT = 5;
/** Longer texts than players can write would push all others away. */
const LONGEST = 60;
const LONGEST_NAME = 14;
const LONGEST_REFUSAL = 60;

type Fields = Readonly<Record<string, unknown>>;
const fieldsOf = (value: unknown): Fields => (value && typeof value === 'object' ? (value as Fields) : {});
const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);
const countOf = (value: unknown): number => Math.max(0, Math.trunc(Number(value)) || 0);
const textOf = (value: unknown, most: number): string =>
  StrTools.getTrumChar(`${value ?? ''}`.replace(/\s+/g, ' ').trim(), most);

/** Null for what is no answer to the board. Throws when it is no JSON. */
export function readAnswer(text: string): CommentAnswer | null {
  const { body, cmd } = fieldsOf(JSON.parse(text));
  if (cmd !== 'cm_operTip') return null;
  const { cmd: asked, errCode, errHeroMsg, errMsg } = fieldsOf(body);
  return { cmd: `${asked}`, isRefused: Number(errCode) !== 0, errMsg, errHeroMsg };
}

export const refusalOf = ({ errMsg }: CommentAnswer): string =>
  textOf(errMsg, LONGEST_REFUSAL) || StrTools.getLocalText(REFUSED);

export const commentsOf = ({ errMsg }: CommentAnswer): HeroComment[] =>
  listOf(errMsg).map((entry, i) => {
    const { comment, commentid, rolename, ...votes } = fieldsOf(entry);
    const words = { rolename: textOf(rolename, LONGEST_NAME), comment: textOf(comment, LONGEST) };
    return { ...words, ...votesOf(votes, votes.thumbsup, votes.stamp), commentid: countOf(commentid), fire: i < HOT };
  });

/** What a vote has changed. */
export function voteOf({ errMsg }: CommentAnswer) {
  const [record] = listOf(errMsg).map(fieldsOf);
  return record && { ...votesOf(record, record.sumthumbsup, record.sumstamp), commentid: countOf(record.commentid) };
}

export function likesOf(records: unknown): { readonly count: number; readonly isOwn: boolean } {
  const { hislike, sumlike } = fieldsOf(listOf(records)[0]);
  return { count: countOf(sumlike), isOwn: countOf(hislike) > 0 };
}

const votesOf = ({ hisstamp, histhumbsup }: Fields, thumbsup: unknown, stamp: unknown) => ({
  thumbsup: countOf(thumbsup),
  stamp: countOf(stamp),
  histhumbsup: countOf(histhumbsup) > 0,
  hisstamp: countOf(hisstamp) > 0,
});
