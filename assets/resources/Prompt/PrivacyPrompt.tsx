/*
 * Asks for consent to the privacy terms, with a box to tick and two buttons. All the words come
 * from text keys through I18nLabel.
 */
import { emoji, Label, type NodeSettings, Prefab, RichText, ref, Sprite } from '@engine';
import { CheckBox } from '@/boot/check-box';
import { RichTextComponent } from '@/boot/rich-text-component';
import { I18nLabel } from '@/game/widgets/i18n-label';
import { Board, Button, Cover, Field, ink, Sign } from '../blocks';

/**
 * Takes its place and size from the settings that are left over, so width and height have to be
 * given by the caller.
 */
const Text = ({ text, size, ...node }: NodeSettings & { text: string; size: number }) => (
  <node {...node}>
    <RichText size={size} color={ink.dark} />
    <I18nLabel key={text} />
    <RichTextComponent />
  </node>
);

/**
 * Gives the button no text, so its own title stays empty, and lays a translated label over it. At
 * x -195 and 195 the two leave a gap of 60 between them.
 */
const Choice = ({ name, x, tone, text }: { name: string; x: number; tone: 'orange' | 'green'; text: string }) => (
  <Button name={name} x={x} y={-410} width={330} height={120} tone={tone}>
    <node y={5} width={280} height={100}>
      <Label size={43} color={ink.white} outline={ink.dark} align="center" />
      <I18nLabel key={text} />
    </node>
  </Button>
);

/**
 * The box to tick takes touches on 84 by 84, more than the 72 of paper that is seen. Tick comes
 * after the paper to lie on top of it.
 */
export default new Prefab(
  <node name="PrivacyPrompt">
    <Cover />
    <node name="Panel" width={920} height={1040}>
      <Board width={920} height={1040} />
      <node y={516}>
        <Sign width={620} />
      </node>
      <node y={520} width={540} height={98}>
        <Label size={50} color={ink.white} outline="#8e3d12" align="center" />
        <I18nLabel key="PrivacyTitle" />
      </node>
      <Text text="PrivacyContent" size={40} y={90} width={780} height={640} />
      <node name="CheckBox" x={-350} y={-290} width={84} height={84} touchArea="box">
        <CheckBox tick={ref('Tick')} />
        <Field width={72} height={72} />
        <node name="Tick" width={64} height={64}>
          <Sprite picture={emoji('check-mark')} />
        </node>
      </node>
      <Text text="Privacy" size={32} x={55} y={-290} width={690} height={90} />
      <Choice name="BtnReject" x={-195} tone="green" text="Reject" />
      <Choice name="BtnAgree" x={195} tone="orange" text="Agree" />
    </node>
  </node>,
);
