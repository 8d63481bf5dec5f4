// Views of all places in every season and at every hour: `lake_autumn_evening`, and cut for other uses `…_screen`, `…_card`, `…_banner`.
import type { Picture } from '@engine';
import { type PlaceName, places } from '../Scenes/places';
import { cuts, sceneOf } from '../Scenes/scene';
import { type Hour, lands, lights, type SeasonName } from '../Scenes/weather';

const names = <K extends string>(record: Readonly<Record<K, unknown>>) => Object.keys(record) as K[];

const views: Record<string, Picture> = {};
for (const place of names<PlaceName>(places)) {
  for (const season of names<SeasonName>(lands)) {
    for (const hour of names<Hour>(lights)) {
      for (const cut of names(cuts)) {
        views[`${place}_${season}_${hour}${cut === 'page' ? '' : `_${cut}`}`] = sceneOf(cut, place, season, hour);
      }
    }
  }
}
export default views;
