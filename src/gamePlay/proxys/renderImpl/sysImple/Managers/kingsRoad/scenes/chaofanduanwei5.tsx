import { Button, Duel, FullPanel, place } from '#kit';

/** Somebody is looked for, and found. */
export default (
  <FullPanel title="寻对手" coins={[]} back="btnClose">
    <Duel var="boxDuel" high={560} />
    <box height={60}>
      <label var="labWait" {...place(0, 10, 678, 40)} size="name" bold textAlign="center" />
    </box>
    <box grow />
    <box height={90} mouseThrough>
      <Button var="btnFmt" kind="neutral" {...place(30, 0, 190, 80)} label="布阵" />
      <Button var="btnFindTarget" kind="mist" {...place(244, 0, 190, 80)} label="再寻" />
      <Button var="btnFight" {...place(458, 0, 190, 80)} label="应战" />
    </box>
  </FullPanel>
);
