import { loadedBundle } from '@engine/assets';
import { itemAddress } from '@uikit';
import { AssetUtility } from './asset-utility';

/** What a loader shows for an asset URL whose first part names a loaded bundle or a UI package; null if it is no URL. */
export function pictureAddress(url: string) {
  const parts = AssetUtility.parseUrl(url);
  if (!parts) return null;
  return loadedBundle(parts.bundleName) ? url : itemAddress(parts.bundleName, parts.path);
}
