/*
 * Lays out a sheet for picking runes: a list of wide rows, each with its item, name, attributes
 * and skills, and a button to confirm.
 */
import { RuneBagBox } from '#classes';
import { Actions, Button, FullList, ItemBox, SmallSheet, whole } from '#kit';

/**
 * The chosen picture covers check-off at the same place and starts hidden, so a fresh row reads as
 * not picked.
 */
const rune = (
  <RuneBagBox height={124} mouseEnabled>
    <picture skin="row" {...whole} />
    <ItemBox name="ctn" side={100} x={14} y={12} />
    <label name="name" x={132} y={12} width={400} height={32} size="name" bold />
    <label name="attrs" x={132} y={50} width={450} height={28} size="second" />
    <label name="skills" x={132} y={82} width={450} height={28} size="second" tone="soft" />
    <picture skin="check-off" right={24} centerY={0} width={48} height={48} />
    <picture name="chosen" skin="check-on" right={24} centerY={0} width={48} height={48} visible={false} />
  </RuneBagBox>
);

/**
 * The empty text stands in when listRune has no rows.
 */
export default (
  <SmallSheet title="选符文" height={900}>
    <FullList var="listRune" cell={rune} gapY={12} empty="没有同样珍贵的符文" />
    <Actions>
      <Button var="btnSure" label="选好了" />
    </Actions>
  </SmallSheet>
);
