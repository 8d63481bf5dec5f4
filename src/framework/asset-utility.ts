const SEPARATOR = '://';

/** Asset URLs: the name of a bundle, "://" and a path in it. */
export class AssetUtility {
  static parseUrl(url: string) {
    const at = url.indexOf(SEPARATOR);
    if (at < 0) {
      console.error(`parse url error: ${url}`);
      return null;
    }
    return { bundleName: url.slice(0, at), path: url.slice(at + SEPARATOR.length) };
  }

  /** A plain path lies in the bundle "resources". */
  static resourcesUrl(path: string) {
    return path.includes(SEPARATOR) ? path : AssetUtility.decodeUrl('resources', path);
  }

  static decodeUrl(bundleName: string, path = '') {
    return bundleName + SEPARATOR + path;
  }
}
