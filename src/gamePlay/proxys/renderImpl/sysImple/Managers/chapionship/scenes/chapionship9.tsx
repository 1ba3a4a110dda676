import { Button, PodiumPanel, Row } from '#kit';

/** The first three of a championship that is over. */
export default (
  <PodiumPanel title="擂台落锣">
    <Row height={34} justify="center" gap={10}>
      <label size="second" tone="soft" text="开赛于" />
      <label var="labTime" width={186} size="second" tone="soft" />
    </Row>
    <label var="labWords" height={40} tone="soft" textAlign="center" text="这一声钟，由他们敲响。下一届，轮到你。" />
    <box height={90} mouseThrough>
      <Button var="btnRank" kind="neutral" centerX={0} label="看全榜" />
    </box>
  </PodiumPanel>
);
