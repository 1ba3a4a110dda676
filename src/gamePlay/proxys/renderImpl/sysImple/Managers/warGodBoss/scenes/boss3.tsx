import { Button, Overlay, place, Stakes } from '#kit';
import { Advice, Defeat } from '#scenes/_result';

/** The demon stands: what the fight has brought, and what would bring more. */
export default (
  <Overlay ground="ink">
    <Defeat sheet={520}>
      <label {...place(0, 4, 300, 36)} size="name" bold text="坛下之影" />
      <label var="labRwd" {...place(0, 48, 300, 30)} tone="soft" text="获得奖励" />
      <Stakes var="listRwd" right={0} top={0} side={100} count={4} />
      <Advice name="btnHero" skin="nav-hero" at={0} top={124} label="养成英雄" />
      <Advice name="btnFormat" skin="entry-lineup" at={1} top={124} label="调整阵容" />
      <Advice name="btnStrong" skin="entry-strong" at={2} top={124} label="变强建议" />
      <Button var="btnStatistics" kind="neutral" label="战报" centerX={-154} bottom={12} width={260} />
      <Button var="btnSure" label="确定" centerX={154} bottom={12} width={260} />
    </Defeat>
  </Overlay>
);
