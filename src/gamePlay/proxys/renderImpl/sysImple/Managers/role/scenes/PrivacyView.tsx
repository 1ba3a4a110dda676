import { PrivacyViewBox } from '#classes';
import { Button } from '#kit';

const sheet = { x: 85, y: 104, width: 470, height: 780 };

export default (
  <box width={640} height={1060}>
    <PrivacyViewBox var="boxAgeTip" left={0} right={0} top={0} bottom={0} mouseEnabled>
      <picture skin="dialog" left={0} right={0} top={12} bottom={0} />
      <picture name="imgTitle" skin="title-label" centerX={0} top={0}>
        <label name="labAgeTitle" left={0} right={0} top={0} bottom={0} size="title" brush textAlign="center" />
      </picture>
      <panel name="panelAgeTip" scroll="vertical" {...sheet}>
        <richText name="labAgeTip" x={0} y={0} width={470} wrap />
      </panel>
      <panel name="panelAgeImg" scroll="vertical" visible={false} {...sheet}>
        <vBox name="vBoxAgeImg" x={0} y={0} width={470} />
      </panel>
    </PrivacyViewBox>
    <Button var="btnClose" label="知道了" x={210} bottom={72} />
  </box>
);
