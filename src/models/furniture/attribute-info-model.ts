import { BaseModel } from '@/framework/base-model';
import { parse } from '@/framework/ui/binding-markers';

/** An attribute as a line of a screen shows it, filled from its row. Not in use: only `UIAttributeItem` shows one. */
export class AttributeInfoModel extends BaseModel {
  @parse('ID') id = 0;
  @parse('Type') type = 0;
  /** Keys of texts. */
  @parse('Name') name = '';
  @parse('SkillDesc') decription = '';
  @parse('IconName') iconName = '';
  value = 0;
  nextValue = 0;
}
