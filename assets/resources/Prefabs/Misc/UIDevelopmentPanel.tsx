/*
 * Builds the panel for logging in with a typed user name and for changing the language by its
 * code. It has no component of its own, so its fields and buttons can only be told by their names.
 */
import { Label, type NodeSettings, Prefab, TextInput } from '@engine';
import { I18nLabel } from '@/game/widgets/i18n-label';
import { Board, Button, Field, ink } from '../../blocks';

interface InputSettings extends NodeSettings {
  width: number;
  height: number;
  placeholder: string;
}

/**
 * Only the writing; the paper behind it is a separate Field, drawn first and a little larger, 580
 * by 86 around 540 by 70. The placeholder is a text key, and what is typed ends at 20 characters.
 */
const Input = ({ placeholder, width, height, ...node }: InputSettings) => (
  <node {...node} width={width} height={height}>
    <Label size={38} color={ink.dark} align="center" />
    <TextInput maxLength={20} />
    <I18nLabel key={placeholder} />
  </node>
);

export default new Prefab(
  <node name="UIDevelopmentPanel" y={-520}>
    <Board width={860} height={430} />
    <node x={-300} y={118} width={150} height={60}>
      <Label size={38} color={ink.dark} align="center" />
      <I18nLabel key="账号：" />
    </node>
    <node name="BGUsername" x={82} y={118}>
      <Field width={580} height={86} />
      <Input name="UserName" width={540} height={70} placeholder="输入用户名" />
    </node>
    <Button name="BtnLogin" y={-4} width={420} height={124} text="开始游戏" isTranslated />
    <node name="Language" y={-130}>
      <node x={-90}>
        <Field width={330} height={70} />
      </node>
      <Input name="LangCode" x={-90} width={300} height={56} placeholder="输入语言码" />
      <Button name="BtnChangeLanguage" x={180} width={170} height={76} tone="green" text="确认" isTranslated />
    </node>
  </node>,
);
