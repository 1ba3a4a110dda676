import { ChapionReportBox } from '#classes';
import { Button, FullList, FullPanel, place, whole } from '#kit';

const side = (name: string, x: number) => (
  <box name={name} {...place(x, 12, 318, 92)}>
    <picture name="imgHead" {...place(7, 7, 64, 64)} />
    <picture name="border" skin="avatar-frame" {...place(0, 0, 78, 78)} />
    <label name="levl" {...place(20, 56, 54, 24)} size="note" bold ground="ink" outline="dark" textAlign="right" />
    <label name="labName" {...place(86, 4, 176, 32)} bold />
    <label name="labChange" {...place(86, 40, 160, 30)} size="second" tone="gain" />
    <picture name="imgResult" {...place(262, 14, 50, 50)} />
  </box>
);

const report = (
  <ChapionReportBox width={678} height={166}>
    <picture skin="row" {...whole} />
    {side('boxMyInfo', 14)}
    {side('boxRivalInfo', 346)}
    <label name="imgRound" {...place(22, 116, 110, 32)} size="second" bold />
    <label name="imgGrade" {...place(134, 116, 120, 32)} size="second" tone="soft" />
    <Button name="btnLook" kind="mist" small {...place(528, 96, 136, 60)} label="回放" />
  </ChapionReportBox>
);

/** The player's own fights. */
export default (
  <FullPanel title="战报" coins={[]}>
    <FullList var="listRecord" cell={report} empty="还没有登过擂台" />
  </FullPanel>
);
