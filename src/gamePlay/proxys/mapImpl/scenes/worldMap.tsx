import { Button, Overlay, Progress } from '#kit';

/** Over the world map. */
export default (
  <Overlay decoration="无" ground="ink">
    <picture skin="pill" centerX={0} top={40} width={260} height={52}>
      <label var="labMap" left={0} right={0} centerY={0} size="name" bold textAlign="center" />
    </picture>
    <box var="boxTarget" centerX={0} top={110} width={360} height={64} visible={false}>
      <label var="labTarget" left={0} right={0} top={0} height={30} size="second" outline="dark" textAlign="center" />
      <Progress var="barTarget" left={0} right={0} top={36} />
    </box>
    <Button var="btnHome" kind="neutral" small label="回城" left={24} bottom={40} />
    <Button var="btnHunt" kind="mist" small label="自动" right={24} bottom={120} />
    <Button var="btnSkill" small label="出手" right={24} bottom={40} />
  </Overlay>
);
