/** @jsxImportSource @uikit */
import { Card, ink, Popup, type } from '@theme';
import { component } from '@uikit';

/** What somebody can do, beside the outfit that brings it. */
export const SkillDetails = component(
  <Popup title="技能" width={880}>
    <panel width={780} height={330}>
      <panel name="icon" width={300} height={330}>
        <Card width={300} height={330} />
        <image name="Icon" x={0} y={-34} width={300} height={372} />
      </panel>
      <text name="lbName" x={332} y={10} width={448} height={80} size={type.title} color={ink.dark} />
      <text name="lbDesc" x={332} y={96} width={448} height={190} size={type.body} color={ink.soft} />
    </panel>
  </Popup>,
);
