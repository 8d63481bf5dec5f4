/** @jsxImportSource @uikit */
import { ground, ink, Popup, rim, type } from '@theme';
import { component } from '@uikit';

/** Who a special guest is. */
export const AdvancedDetails = component(
  <Popup title="达人客人" width={800}>
    <panel width={360} height={360}>
      <box width={360} height={360} radius={180} fill={ground.gold} border={rim.gold} borderWidth={6} />
      <image name="Icon" x={20} y={20} width={320} height={330} />
    </panel>
    <text name="lbName" width={680} height={70} size={type.title} align="center" color={ink.dark} />
    <text name="lbDesc" width={680} height={150} size={type.body} align="center" color={ink.soft} />
  </Popup>,
);
