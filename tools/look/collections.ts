// Everybody and everything that players meet, with names, for `npm run look sheet people`.
import { loadBundle, Picture } from '@engine';
import { UIPackage } from '@uikit';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { coloured, diners, pets, petWardrobe, staff, wardrobe } from '../../assets/common_bundle/World/cast';
import { fullPicture } from '../../assets/common_bundle/World/figures';
import type { Look } from '../../assets/common_bundle/World/look';
import { petPicture } from '../../assets/common_bundle/World/pets';

type Group = { title: string; pictures: { source: string; width: number; height: number; caption: string }[] };

/**
 * Functions, so that names and tables are read only after collection() has loaded them.
 */
const collections: Record<string, () => Group[] | Promise<Group[]>> = {
  people: () => [
    ...Object.entries(staff).map(([id, member]) => person(`KEY_STAFF_NAME_${id}`, id, wardrobe(member))),
    ...Object.entries(diners).map(([id, look]) =>
      person(`KEY_DINER_NAME_${id}`, id, { default: look, ...coloured(Number(id)) }),
    ),
    ...Object.entries(pets).map(([id, look]) => {
      // The keys become the captions under the pictures, with the plain look first as `default`.
      const looks = Object.entries({ default: look, ...petWardrobe(look) });
      return {
        title: nameOf(`KEY_PET_NAME_${id}`, id),
        pictures: looks.map(([skin, look]) => drawn(petPicture(look), 130, skin)),
      };
    }),
  ],

  // One group for each piece of furniture, with a picture for every FurnitureLevel row whose
  // ClassId is its ID. The icons are loaded once, before the rows are walked through.
  async furniture() {
    const icons = await UIPackage.load('ui_bundle', 'Icons');
    return Configs.get('Furniture')!.map(({ ID, Name }) => ({
      title: nameOf(Name, ID),
      pictures: Configs.list('FurnitureLevel', 'ClassId', ID).map(({ Level, Icon }) =>
        drawn(icons.find(Icon) as Picture, 112, `level ${Level}`),
      ),
    }));
  },

  dishes: () =>
    Promise.all(
      Configs.get('Cookbook')!.map(async ({ ID, Name, Pic }) => {
        const [bundle = '', path = ''] = Pic.split('://');
        const find = async (name: string) => (await loadBundle(bundle)).load(name, Picture);
        const pictures = [
          drawn(await find(path), 100, 'in lists'),
          drawn(await find(`${path}_large`), 200, 'on its page'),
        ];
        return { title: nameOf(Name, ID), pictures };
      }),
    ),
};

export const collectionNames = Object.keys(collections);

/**
 * Expects one of collectionNames; collectionAt on the look page checks this before it calls. The
 * language is set before texts and tables are initialized, and an empty one becomes `zh`.
 */
export async function collection(name: string, language: string): Promise<Group[]> {
  I18n.setLanguage(language || 'zh');
  await Promise.all([Configs.initialize(), I18n.initialize()]);
  return collections[name]!();
}

/**
 * The id follows the name, so that a thing on the sheet can be found again in the tables.
 */
const nameOf = (key: string, id: number | string) => `${I18n.t(key)} · ${id}`;

const person = (name: string, id: string, looks: Record<string, Look>): Group => ({
  title: nameOf(name, id),
  pictures: Object.entries(looks).map(([skin, look]) => drawn(fullPicture(look), 170, skin)),
});

/**
 * The height is given and the width follows the picture's proportions: 200 by 100 drawn 130 high
 * becomes 260 wide. The svg tag itself gets the picture's own size. Encoding is needed because a
 * bare `#`, as in colours, would cut the data URL short.
 */
function drawn(picture: Picture, height: number, caption: string) {
  const width = (height * picture.width) / picture.height;
  const svg = picture.source.replace(/<svg\b/, `<svg width="${picture.width}" height="${picture.height}"`);
  return { source: `data:image/svg+xml,${encodeURIComponent(svg)}`, width, height, caption };
}
