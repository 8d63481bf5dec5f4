/** @jsxImportSource @uikit */
import { Card, font, ink, Popup, paper, rest, rim } from '@theme';
import { component } from '@uikit';

/**
 * Three cells fill the list below exactly: 3 * 236 + 2 * 24 between them + 2 * 6 margin = 768, so
 * a change of this width has to be followed there. The list is also as high as the cell, 404.
 * "skillname" is never seen as it stands, but it keeps its name inside "attribute" for code that
 * looks it up.
 */
export const PreviewCell = component(
  <panel width={236} height={404}>
    <box width={236} height={404} radius={32} fill={paper} border={rim.ready} borderWidth={5} shadow={rest} />
    <Card x={16} y={16} width={204} height={192}>
      <image name="Icon" at={[12, 6, 180, 180]} />
    </Card>
    <text name="lbName" at={[16, 214, 204, 76]} size={font.label} align="center" color={ink.dark} />
    <panel name="attribute" x={16} y={294}>
      <image name="icon" at={[74, 0, 56, 56]} />
      <text name="skillname" width={204} height={44} visible={false} />
      <text name="skilldetails" at={[0, 56, 204, 44]} size={font.label} align="center" color={ink.good} />
    </panel>
  </panel>,
  'yq12zt',
);

/** The furniture in a gift, before the player buys it. */
export const ProductDescription = component(
  <Popup title="礼包家具">
    <text name="description" width={760} height={96} size={font.body} align="center" color={ink.dark} />
    <list name="list" item={PreviewCell} horizontal width={768} height={404} gap={24} margin={6} />
  </Popup>,
);
