/*
 * Lays out the dialog that lists plans for a line-up, each with three heads and a button, above
 * buttons to close it or to edit the plans.
 */
import { BeautyChangeBox, EditorImg } from '#classes';
import { Actions, Button, Dialog, place, whole } from '#kit';

/**
 * The heads start at 14, 108 and 202, so the last ends at 286, clear of the button at 320.
 */
const plan = (
  <BeautyChangeBox width={470} height={134}>
    <picture skin="row" {...whole} />
    <label name="labNum" {...place(14, 10, 300, 28)} size="second" bold />
    {[0, 1, 2].map((i) => (
      <box name={`head${i}`} {...place(14 + i * 94, 42, 84, 84)} mouseEnabled>
        <picture skin="cell-empty" {...whole} />
        <EditorImg name="icon" codeUI {...place(7, 7, 70, 70)} />
      </box>
    ))}
    <Button name="btnOper" kind="neutral" small label="上阵" {...place(320, 34, 136, 72)} />
  </BeautyChangeBox>
);

/** Which beauties accompany a line-up. */
export default (
  <Dialog title="佳人方案">
    <list var="listPlan" cell={plan} width={470} height={600} gapY={12} scroll="vertical" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
      <Button var="btnChange" kind="mist" label="编排方案" />
    </Actions>
  </Dialog>
);
