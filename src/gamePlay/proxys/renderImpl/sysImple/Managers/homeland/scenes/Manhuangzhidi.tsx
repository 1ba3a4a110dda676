import { Button, Overlay, Tabs, TitlePlate, whole } from '#kit';

/** The hills behind the city, where the homeland and the pets are. Each page brings its own view along. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label var="imgAdptBg" bgColor="#14423C" {...whole} />
    <box var="boxContent" left={0} right={0} top={0} bottom={96} mouseThrough />
    <picture skin="shade-top" x={0} y={0} width={750} height={150} />
    <picture var="tabPanel" skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs var="tabPet" items={['家园']} />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate var="labTitle" />
  </Overlay>
);
