import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { blankPlayer } from './new-player';
import type { Player } from './player';

const SAVE_DELAY = 500;
const TEMPORARY = '.new';

/**
 * All players, in memory and on disk: one JSON document each, written beside the old one and then renamed over it.
 * A crash loses at most the last second. Without a folder nothing outlives the process.
 */
export class PlayerStore {
  private readonly players = new Map<number, Player>();
  private readonly changed = new Set<number>();
  private timer?: NodeJS.Timeout;

  constructor(private readonly folder?: string) {
    if (!folder) return;
    mkdirSync(folder, { recursive: true });
    for (const file of readdirSync(folder)) this.load(join(folder, file));
  }

  get(roleId: number): Player | undefined {
    return this.players.get(roleId);
  }

  find(account: string): Player | undefined {
    return [...this.players.values()].find((player) => player.account === account);
  }

  put(player: Player): void {
    this.players.set(player.roleId, player);
    this.changed.add(player.roleId);
    if (this.folder) this.timer ??= setTimeout(() => this.save(), SAVE_DELAY);
  }

  remove(roleId: number): void {
    this.players.delete(roleId);
    this.changed.delete(roleId);
    if (this.folder) rmSync(this.fileOf(roleId), { force: true });
  }

  /** Writes every changed player now. */
  save(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
    if (!this.folder) return;
    for (const roleId of this.changed) {
      const file = this.fileOf(roleId);
      writeFileSync(file + TEMPORARY, JSON.stringify(this.players.get(roleId)), { flush: true });
      renameSync(file + TEMPORARY, file);
      this.changed.delete(roleId);
    }
  }

  private fileOf(roleId: number) {
    return join(this.folder!, `${roleId}.json`);
  }

  private load(file: string) {
    if (file.endsWith(TEMPORARY)) return rmSync(file);
    if (!file.endsWith('.json')) return;
    try {
      const stored: Player = JSON.parse(readFileSync(file, 'utf8'));
      const player = { ...blankPlayer(stored.roleId, stored.account, stored.registerTime), ...stored };
      this.players.set(player.roleId, player);
    } catch (error) {
      renameSync(file, `${file}.damaged`);
      console.error(`${file} cannot be read and was set aside.`, error);
    }
  }
}
