import { BoutRow, Button, Duel, FullPanel, place } from '#kit';

/** Somebody is looked for, and found. */
export default (
  <FullPanel title="寻对手" coins={[]} back="btnClose">
    <Duel var="boxDuel" high={640} />
    <box height={60}>
      <label var="labWait" {...place(0, 10, 678, 40)} size="name" bold textAlign="center" />
    </box>
    <box height={140}>
      <list var="listBout" cell={<BoutRow />} {...place(0, 0, 678, 100)} />
      <label {...place(0, 108, 678, 30)} size="second" textAlign="center" text="赢了强者多加分，输给强者少扣分" />
    </box>
    <box grow />
    <box height={90} mouseThrough>
      <Button var="btnFmt" kind="neutral" {...place(30, 0, 190, 80)} label="布阵" />
      <Button var="btnFindTarget" kind="mist" {...place(244, 0, 190, 80)} label="再寻" />
      <Button var="btnFight" {...place(458, 0, 190, 80)} label="应战" />
    </box>
  </FullPanel>
);
