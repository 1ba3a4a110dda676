import { Button, PodiumPanel } from '#kit';

/** The first three of a championship that is over. */
export default (
  <PodiumPanel title="擂台落锣">
    <label var="labTime" height={34} size="second" tone="soft" textAlign="center" />
    <label height={40} tone="soft" textAlign="center" text="这一声钟，由他们敲响。下一届，轮到你。" />
    <box height={90} mouseThrough>
      <Button var="btnRank" kind="neutral" centerX={0} label="看全榜" />
    </box>
  </PodiumPanel>
);
