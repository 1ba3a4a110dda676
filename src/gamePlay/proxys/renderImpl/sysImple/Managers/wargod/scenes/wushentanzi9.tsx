/*
 * Builds the sheet of past bets: a list whose cell shows both fighters, their scores, who won and
 * a replay button.
 */
import { BetInfoBox, ViewSwitcher } from '#classes';
import { Button, FullList, place, SmallSheet, Verdict, whole } from '#kit';

/**
 * Both pictures use one skin, and the second is grey, so the two states differ in colour alone.
 */
const mark = (name: string, x: number) => (
  <box name={name} {...place(x, 48, 36, 36)}>
    <ViewSwitcher />
    <picture name="win" skin="check-on" {...whole} />
    <picture name="lose" skin="check-on" {...whole} gray />
  </box>
);
/**
 * Border and score names are passed whole because they follow no common pattern; the rest is built
 * from `name`. The name label ends at x + 206, just where the mark begins.
 */
const side = (name: string, border: string, score: string, x: number) => [
  <picture name={`img${name}Head`} {...place(x + 8, 60, 56, 56)} />,
  <picture name={border} skin="avatar-frame" {...place(x, 52, 72, 72)} />,
  <label name={`lab${name}Name`} {...place(x + 80, 54, 126, 30)} size="second" bold />,
  <label name={score} {...place(x + 80, 84, 170, 28)} size="note" tone="notice" />,
  <Verdict won name={`img${name}Win`} {...place(x + 46, 94, 34, 34)} />,
  mark(`img${name}True`, x + 206),
];
/**
 * The sides start at 22 and 280, which leaves the button its place from 546.
 */
const bet = (
  <BetInfoBox width={678} height={154}>
    <picture skin="row" {...whole} />
    <label name="imgGrade" {...place(24, 14, 300, 30)} bold />
    {side('Attack', 'border', 'labAttacjScore', 22)}
    {side('Enemy', 'rivalBorder', 'labEermyScroe', 280)}
    <Button name="btnLook" kind="mist" small {...place(546, 58, 114, 64)} label="回放" />
  </BetInfoBox>
);

/** What the player has bet on. */
export default (
  <SmallSheet title="竞猜记录" height={1000}>
    <FullList empty="还没有押过谁" emptyVar="imgNil" ink="cat" var="listRecord" cell={bet} gapY={10} />
  </SmallSheet>
);
