/** @jsxImportSource @uikit */
import { Card, ink, Popup, paper, rest, rim, type } from '@theme';
import { component } from '@uikit';

export const PreviewCell = component(
  <panel width={236} height={404}>
    <box width={236} height={404} radius={32} fill={paper} border={rim.ready} borderWidth={5} shadow={rest} />
    <Card x={16} y={16} width={204} height={192}>
      <image name="Icon" x={12} y={6} width={180} height={180} />
    </Card>
    <text name="lbName" x={16} y={214} width={204} height={76} size={type.label} align="center" color={ink.dark} />
    <panel name="attribute" x={16} y={294}>
      <image name="icon" x={74} width={56} height={56} />
      <text name="skillname" width={204} height={44} visible={false} />
      <text name="skilldetails" y={56} width={204} height={44} size={type.label} align="center" color={ink.good} />
    </panel>
  </panel>,
  'yq12zt',
);

/** The furniture in a gift, before the player buys it. */
export const ProductDescription = component(
  <Popup title="礼包家具">
    <text name="description" width={760} height={96} size={type.body} align="center" color={ink.dark} />
    <list name="list" item={PreviewCell} horizontal width={768} height={404} gap={24} margin={6} />
  </Popup>,
);
