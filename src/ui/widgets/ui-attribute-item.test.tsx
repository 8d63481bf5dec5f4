/** @jsxImportSource @uikit */
import { addBundle } from '@engine/testing';
import { logIn } from '@test/fixtures/logged-in';
import { component, createObject, definePackage, setClass, UIPackage, type UIText } from '@uikit';
import { expect, test } from 'vitest';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { AttributeInfoModel } from '@/models/furniture/attribute-info-model';
import { StatType } from '@/models/skills/stat-type';
import { UIAttributeItem } from './ui-attribute-item';

/**
 * The child names have to be the ones that UIAttributeItem binds, lbName and lbCurr.
 */
const Line = component(
  <panel width={200} height={40}>
    <text name="lbName" width={100} height={40} />
    <text name="lbCurr" at={[100, 0, 100, 40]} />
  </panel>,
);

test('an attribute tells its name and what it does now', async () => {
  await logIn();
  addBundle('lines_bundle', { 'UILines/package': definePackage('UILines', { './line.tsx': { Line } }) });
  await UIPackage.load('lines_bundle', 'UILines');
  // The class is tied to the address before the line is created, so that createObject builds a
  // UIAttributeItem.
  setClass('ui://UILines/Line', UIAttributeItem);
  const line = createObject<UIAttributeItem>('ui://UILines/Line')!;
  const row = Configs.get('Attribute', StatType.Service)!;
  // No nextValue is set here. The true passed to show makes the line use value in its place, so
  // the text is '+7' with no next step in it.
  const attribute = Object.assign(new AttributeInfoModel(), { id: row.ID, name: row.Name, value: 7 });
  line.show(attribute, true);
  // The name is expected in translation, since its binding runs it through Utils.bindI18Text.
  expect(['lbName', 'lbCurr'].map((name) => line.child<UIText>(name)!.text)).toEqual([I18n.t(row.Name), '+7']);
});
