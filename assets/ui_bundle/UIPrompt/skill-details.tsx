/** @jsxImportSource @uikit */
import { Card, font, ink, Popup } from '@theme';
import { component } from '@uikit';

/** What somebody can do, beside the outfit that brings it. */
export const SkillDetails = component(
  <Popup title="技能" width={880}>
    <panel width={780} height={330}>
      <panel name="icon" width={300} height={330}>
        <Card width={300} height={330} />
        <image name="Icon" at={[0, -34, 300, 372]} />
      </panel>
      <text name="lbName" at={[332, 10, 448, 80]} size={font.title} color={ink.dark} />
      <text name="lbDesc" at={[332, 96, 448, 190]} size={font.body} color={ink.soft} />
    </panel>
  </Popup>,
);
