/*
 * Lays out a dialog with a countdown line above a list of offers, each with a picture, a name, a
 * description and a button. The elements with a `name` or `var` hold no text or picture yet, apart
 * from the button's label.
 */
import { EditorImg, GodCastBuff01Box } from '#classes';
import { Button, Dialog, place, whole } from '#kit';

/**
 * Three rows fill the list exactly: 3 x 132 plus two gaps of 12 is 420.
 */
const offered = (
  <GodCastBuff01Box width={470} height={132}>
    <picture skin="row" {...whole} />
    <EditorImg name="ctn" {...place(18, 26, 80, 80)} />
    <label name="name" {...place(114, 20, 220, 34)} size="name" bold />
    <richText name="desc" {...place(114, 58, 214, 60)} size="second" wrap />
    <Button name="btn" kind="neutral" small {...place(338, 35, 120, 62)} label="选择" />
  </GodCastBuff01Box>
);

/** One of these before the battle. */
export default (
  <Dialog title="选择增益">
    <hBox height={32} width={470} space={0}>
      <label height={32} size="second" tone="soft" text="先选一道增益再出战，" />
      <label var="labTime" height={32} size="second" bold tone="notice" />
      <label height={32} size="second" tone="soft" text="秒后自动选择" />
    </hBox>
    <list var="listBuff" cell={offered} width={470} height={420} gapY={12} />
  </Dialog>
);
