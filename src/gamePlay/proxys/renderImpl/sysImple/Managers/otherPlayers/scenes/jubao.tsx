/*
 * Lays out the report dialog: a summary, one choice per reason, a field for details and two
 * buttons.
 */
import { Actions, Button, Choice, Column, Dialog } from '#kit';

/**
 * The place in this list names the choice, `cb0` to `cb3`, so reordering it changes what each name
 * means.
 */
const reasons = ['言语冒犯', '名字不雅', '扰乱秩序', '利用漏洞'];

export default (
  <Dialog title="举报">
    <richText var="labSum" width={470} height={34} textAlign="center" />
    <Column gap={0}>
      {reasons.map((label, i) => (
        <Choice var={`cb${i}`} label={label} width={300} />
      ))}
    </Column>
    <textInput var="inputDetail" skin="field" width={470} height={80} prompt="补充说明，最多20个字" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="算了" />
      <Button var="btnConfirm" label="举报" />
    </Actions>
  </Dialog>
);
