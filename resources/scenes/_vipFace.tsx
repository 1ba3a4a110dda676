import { VipFace } from '#classes';
import type { SceneElement } from '#kit';
import { Banner, Caption, Row } from '#kit';

/** The VIP level on a banner, and two buttons below it. */
export const VipBanner = ({ art, children }: { art: string; children: SceneElement[] }): SceneElement => (
  <Banner art={art}>
    <VipFace var="vipFace" x={26} y={14} width={380} height={100} ground="ink">
      <label name="level" x={0} y={0} width={150} height={50} size="title" bold tone="notice" text="VIP0" />
      <label name="more" x={150} y={14} width={230} height={30} size="second" />
      <progressBar name="bar" skin="progress-gold" x={0} y={64} width={300} value={0.5}>
        <Caption name="exp" left={0} right={0} centerY={0} height={24} size="note" />
      </progressBar>
    </VipFace>
    <Row x={26} y={124} height={72} gap={16}>
      {children}
    </Row>
  </Banner>
);
