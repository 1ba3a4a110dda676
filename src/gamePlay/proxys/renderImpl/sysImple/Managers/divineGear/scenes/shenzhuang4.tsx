/*
 * Lays out the sheet that raises a piece: its highest level, a row of level marks, an optional
 * item with a tick box, and a help button.
 */
import { SZLevCell, ViewSwitcher } from '#classes';
import { Button, Choice, ItemBox, RaiseSheet, Row, whole } from '#kit';

/** Not reached, reached in each tier, and lost again. */
const colours = ['#C9C2A8', '#E3B552', '#2CB48B', '#F0DFA8', '#A9DCC9', '#CF4343'];

/**
 * Six labels of one size lie on each other, named "0" to "5" by their place in `colours`, so
 * moving a colour changes the state it stands for.
 */
const level = (
  <SZLevCell width={60} height={18}>
    <box name="boxStar" {...whole}>
      <ViewSwitcher />
      {colours.map((bgColor, i) => (
        <label name={`${i}`} bgColor={bgColor} width={60} height={18} />
      ))}
    </box>
  </SZLevCell>
);

/**
 * Ten marks of 60 with nine gaps of 8 take 672 of the 678.
 */
export default (
  <RaiseSheet title="神装强化" label="强化">
    <Row height={30} gap={14}>
      <label var="labHisLev" width={200} size="second" tone="soft" />
      <box grow height={30} />
      <Button var="btnIntro" skin="btn-help" width={44} height={44} />
    </Row>
    <list var="listLev" cell={level} width={678} height={18} columns={10} gapX={8} />
    <Row var="boxNewItem" justify="center" gap={12} height={72}>
      <Choice var="checkItem1" label="" width={60} />
      <ItemBox var="boxItem1" side={64} />
      <label var="labDef" width={300} size="second" />
    </Row>
  </RaiseSheet>
);
