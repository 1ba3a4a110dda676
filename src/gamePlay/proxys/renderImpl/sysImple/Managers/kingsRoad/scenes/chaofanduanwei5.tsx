import { Button, place, VersusPanel } from '#kit';

/** Somebody is looked for on the mountain, and found: both line-ups face each other. */
export default (
  <VersusPanel title="寻对手" sheet={414}>
    <label var="labPowerMine" {...place(48, 40, 220, 44)} size="head" bold />
    <label var="labOdds" {...place(265, 36, 220, 52)} size="title" brush textAlign="center" />
    <label var="labPowerTheirs" {...place(482, 40, 220, 44)} size="head" bold textAlign="right" />
    <progressBar var="prgOdds" skin="progress" {...place(48, 98, 654, 24)} value={0.5} />
    <label var="labWait" {...place(48, 146, 654, 36)} size="name" bold textAlign="center" />
    <label
      {...place(48, 188, 654, 30)}
      size="second"
      tone="soft"
      textAlign="center"
      text="赢了强者多加分，输给强者少扣分"
    />
    <Button var="btnFmt" kind="neutral" {...place(48, 284, 200, 80)} label="布阵" />
    <Button var="btnFindTarget" kind="mist" {...place(275, 284, 200, 80)} label="再寻" />
    <Button var="btnFight" {...place(502, 284, 200, 80)} label="应战" />
  </VersusPanel>
);
