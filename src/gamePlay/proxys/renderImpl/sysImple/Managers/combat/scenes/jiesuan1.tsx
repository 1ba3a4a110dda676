import { Button, Overlay } from '#kit';
import { Result, whole } from './_result';

const advice = { width: 150, height: 150 } as const;

/** A defeat, and what to do about it. */
export default (
  <Overlay decoration="无" ground="ink">
    <picture skin="shield" {...whole} mouseEnabled />
    <Result title="惜败" lost height={380}>
      <label var="labInsName" left={0} right={0} top={66} height={34} size="name" tone="gilt" textAlign="center" />
      <label
        left={0}
        right={0}
        top={112}
        height={32}
        tone="soft"
        textAlign="center"
        text="换个站法，或先把英雄养壮些"
      />
      <Button var="btnHero" skin="nav-hero" centerX={-190} top={176} {...advice} label="养成英雄" />
      <Button var="btnFormat" skin="entry-lineup" centerX={0} top={176} {...advice} label="调整阵容" />
      <Button var="btnStrong" skin="entry-strong" centerX={190} top={176} {...advice} label="变强建议" />
      <Button var="btnStatistics" kind="mist" label="战报" centerX={-130} bottom={-120} />
      <Button var="btnDone" label="返回" centerX={130} bottom={-120} />
    </Result>
  </Overlay>
);
