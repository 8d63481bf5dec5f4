import type { NetHttpApi } from '@/game/common/vocabulary';
import type { Api } from '@/game/net/api';

export interface Request<Path extends NetHttpApi = NetHttpApi> {
  path: Path;
  body: Api[Path]['request'];
}

/** Members of the body that are left undefined are not sent. */
export function request<Path extends NetHttpApi>(path: Path, body = {} as Api[Path]['request']): Request<Path> {
  const given = Object.entries(body).filter(([, value]) => value !== undefined);
  return { path, body: Object.fromEntries(given) as Api[Path]['request'] };
}
