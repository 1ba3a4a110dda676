import { Flipper } from '#classes';
import { Button, Row } from '#kit';

/** One of several, chosen by the arrows at its sides. */
export const Flip = ({ name, label }: { name: string; label: string }) => (
  <Row gap={12}>
    <label width={96} tone="soft" text={label} />
    <Flipper var={name} grow height={72}>
      <picture skin="field" left={0} right={0} top={0} height={72} />
      <Button
        name="btnPre"
        skin="btn-arrow"
        x={6}
        y={8}
        width={56}
        height={56}
        rotation={180}
        hitArea={[-8, -8, 72, 72]}
      />
      <label name="labTxt" left={70} right={70} centerY={0} height={32} bold textAlign="center" />
      <Button name="btnNext" skin="btn-arrow" right={6} y={8} width={56} height={56} hitArea={[-8, -8, 72, 72]} />
    </Flipper>
  </Row>
);
