import { DarkensSides, SrvItem, SrvSecList } from '#classes';
import { Button, TitlePlate } from '#kit';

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
      labelPadding="0,146,0,56"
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

const Side = ({ name, y, label }: { name: string; y: number; label: string }) => (
  <button
    var={name}
    skin="subtab"
    x={28}
    y={y}
    width={200}
    label={label}
    labelSize="body"
    labelColors="#5A5A5A,#5A5A5A,#EDEEF0"
  />
);

/** The account's servers, the recommended ones, and all by sections. */
export const Servers = () => (
  <box var="boxSelector" left={0} right={0} top={0} bottom={0} visible={false} ground="paper">
    <picture var="imgCloseSelector" skin="shield" left={0} right={0} top={0} bottom={0} mouseEnabled>
      <DarkensSides />
    </picture>
    <tabBar var="tabVersion" centerX={0} bottom={120} width={412} height={72} selectedIndex={-1} visible={false}>
      {['旧版', '新版'].map((label, i) => (
        <button
          name={`item${i}`}
          skin="subtab"
          x={i * 212}
          width={200}
          label={label}
          labelSize="body"
          labelColors="#5A5A5A,#5A5A5A,#EDEEF0"
        />
      ))}
    </tabBar>
    <picture var="imgSelector" skin="panel" x={20} width={710} centerY={0} height={900} mouseEnabled>
      <TitlePlate centerX={0} top={-18} text="服务器" />
      <Side name="btnCurrent" y={64} label="我的服务器" />
      <Side name="btnRec" y={148} label="推荐服务器" />
      <SrvSecList
        var="listSrvSecs"
        x={28}
        top={232}
        bottom={32}
        width={200}
        scroll="vertical"
        selectEnabled
        cell={section}
      />
      <list var="listSrvs" x={250} top={64} bottom={32} width={424} scroll="vertical" selectEnabled cell={server} />
      <Button var="btnCloseSelector" skin="btn-close" right={8} top={-14} />
    </picture>
  </box>
);
