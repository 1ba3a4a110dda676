import { Button, Overlay, Stakes, whole } from '#kit';
import { Advice, Result } from '#scenes/_result';

/** The demon stands: what the fight has brought, and what would bring more. */
export default (
  <Overlay ground="ink">
    <box {...whole} mouseEnabled />
    <Result title="惜败" lost height={520}>
      <label left={0} right={0} top={66} height={34} size="name" tone="gilt" textAlign="center" text="魔神挑战" />
      <label var="labRwd" left={0} right={0} top={112} height={30} tone="soft" textAlign="center" text="获得奖励" />
      <Stakes var="listRwd" centerX={0} top={152} side={100} count={4} />
      <Advice name="btnHero" skin="btn-round" x={-200} top={300} label="养成英雄" />
      <Advice name="btnFormat" skin="entry-lineup" x={0} top={300} label="调整阵容" />
      <Advice name="btnStrong" skin="entry-strong" x={200} top={300} label="变强建议" />
      <Button var="btnStatistics" kind="mist" label="战况" centerX={-130} bottom={-120} />
      <Button var="btnSure" label="确定" centerX={130} bottom={-120} />
    </Result>
  </Overlay>
);
