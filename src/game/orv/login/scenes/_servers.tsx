import { SrvItem, SrvSecList } from '#classes';
import { Button, Column, Row } from '#kit';

const server = (
  <SrvItem width={424} height={96}>
    <button
      name="btnName"
      skin="row"
      left={0}
      right={0}
      top={0}
      bottom={0}
      labelSize="name"
      label=" "
      labelColors="#242424"
    />
    <picture name="imgState" skin="lamp-hot" x={22} centerY={0} width={28} height={28} />
    <box name="boxPort" right={12} centerY={0} width={130} height={72}>
      <label name="labRole" x={0} centerY={0} width={54} height={32} size="second" tone="soft" textAlign="right" />
      <picture name="imgPort" right={0} centerY={0} width={64} height={64} />
    </box>
  </SrvItem>
);

const section = (
  <box width={200} height={72}>
    <button
      name="btnSrvSec"
      skin="subtab"
      width={200}
      height={72}
      label=" "
      labelSize="body"
      labelColors="#5A5A5A,#5A5A5A,#EDEEF0"
    />
  </box>
);

/** The account's servers, the recommended ones, and all by sections. */
export const Servers = () => (
  <box var="boxSelector" left={0} right={0} top={0} bottom={0} visible={false} ground="paper">
    <picture var="imgCloseSelector" skin="shield" left={0} right={0} top={0} bottom={0} mouseEnabled />
    <picture skin="panel" x={20} width={710} centerY={0} height={900} mouseEnabled>
      <picture skin="title-label" centerX={0} top={-18}>
        <label left={0} right={0} top={0} bottom={0} size="title" brush textAlign="center" text="服务器" />
      </picture>
      <Row left={28} right={28} top={64} bottom={32} gap={14} align="start">
        <Column width={200} gap={12}>
          <button
            var="btnCurrent"
            skin="subtab"
            width={200}
            label="我的服务器"
            labelSize="body"
            labelColors="#5A5A5A,#5A5A5A,#EDEEF0"
          />
          <button
            var="btnRec"
            skin="subtab"
            width={200}
            label="推荐服务器"
            labelSize="body"
            labelColors="#5A5A5A,#5A5A5A,#EDEEF0"
          />
          <SrvSecList var="listSrvSecs" height={620} scroll="vertical" selectEnabled cell={section} />
        </Column>
        <list var="listSrvs" width={424} height={788} scroll="vertical" selectEnabled cell={server} />
      </Row>
      <Button var="btnCloseSelector" skin="btn-close" right={8} top={-14} />
    </picture>
  </box>
);
