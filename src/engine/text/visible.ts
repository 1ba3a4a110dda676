/** Nearly all texts hold nothing else: looking closer takes twenty times as long. */
const PLAIN = /^[\t\n -~\u3001-\u3029\u3400-\u9fff\uff01-\uff5e]*$/;
/** What nobody sees, or sees outside of its line: accents that letters don't have by themselves, too. Emoji keep what joins and colours them: a family of three is one picture. */
const UNSEEN =
  /(\p{Extended_Pictographic}[\uFE0F\u{1F3FB}-\u{1F3FF}]?(?:\u200D(?=\p{Extended_Pictographic}))?)|[^\P{C}\t\n]|\p{M}/gu;

/** A text without signs that would turn their line around, or leave it: names of players may have them. */
export const visible = (text: string): string => (PLAIN.test(text) ? text : text.normalize().replace(UNSEEN, '$1'));
