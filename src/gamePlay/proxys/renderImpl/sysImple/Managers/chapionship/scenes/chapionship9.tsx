import { Button, place, RankingPanel, whole } from '#kit';

/** The first three of a championship that is over. */
export default (
  <RankingPanel title="擂台落锣">
    <label var="labTime" height={34} size="second" tone="soft" textAlign="center" />
    {[0, 1, 2].map((i) => (
      <box height={88} mouseThrough>
        <picture skin="row" {...whole} />
        <picture skin={`rank-${i + 1}` as 'rank-1'} {...place(22, 14, 60, 60)} />
        <label var={`labName${i}`} {...place(102, 24, 330, 40)} size="name" bold />
        <label var={`labPoint${i}`} {...place(440, 26, 214, 36)} textAlign="right" tone="notice" />
      </box>
    ))}
    <label height={40} tone="soft" textAlign="center" text="这一声钟，由他们敲响。下一届，轮到你。" />
    <box height={90} mouseThrough>
      <Button var="btnRank" kind="neutral" centerX={0} label="看全榜" />
    </box>
  </RankingPanel>
);
