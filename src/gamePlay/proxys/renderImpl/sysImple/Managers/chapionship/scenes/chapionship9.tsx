import { Button, PodiumPanel, place } from '#kit';

/** The first three of a championship that is over. */
export default (
  <PodiumPanel title="擂台落锣" sheet={150}>
    <box height={80} mouseThrough>
      <label var="labWords" {...place(10, 4, 450, 38)} bold text="这一声钟，由他们敲响。下一届，轮到你。" />
      <label {...place(10, 44, 80, 32)} size="second" tone="soft" text="开赛于" />
      <label var="labTime" {...place(84, 44, 260, 32)} size="second" tone="soft" />
      <Button var="btnRank" kind="neutral" x={468} width={200} label="看全榜" />
    </box>
  </PodiumPanel>
);
