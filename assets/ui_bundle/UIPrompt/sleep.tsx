/** @jsxImportSource @uikit */
import { font, ink, PrimaryButton } from '@theme';
import { component } from '@uikit';
import { pets } from '../../common_bundle/World/cast';
import { pet } from '../../common_bundle/World/pets';
import { Dialog } from './dialog';

/**
 * The second entry of the cast's pets. The exclamation mark only quiets the type check: the list
 * must really have two entries, and a new order there puts another animal to sleep here.
 */
const cat = pet(pets[1]!);

/** The game rests while nobody plays. */
export const Sleep = component(
  <Dialog title="休息一下">
    <skeleton src={cat} play="sleep" scale={1.6} width={190} height={190} />
    <text
      width={740}
      height={150}
      text="你离开了一会儿，餐车先打个盹。回来继续营业吧！"
      size={font.heading}
      align="center"
      color={ink.dark}
    />
    <PrimaryButton name="n5" text="继续营业" />
  </Dialog>,
);
