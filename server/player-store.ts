import {
  closeSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { FolderLock } from './folder-lock';
import type { Player } from './player';
import { readDocument, writeDocument } from './player-document';

/** Milliseconds. */
const SAVE_DELAY = 500;
const RETRY_DELAY = 5000;

const TEMPORARY = '.new';

/**
 * All players, in memory and on disk: one JSON document each, written beside the old one and then renamed over it. A crash loses at
 * most the last second, and nothing that was put `safely`. Without a folder nothing outlives the process.
 */
export class PlayerStore {
  private readonly players = new Map<number, Player>();
  private readonly changed = new Set<number>();
  private readonly lock?: FolderLock;
  private timer?: NodeJS.Timeout;
  /** Why the last attempt to save has failed. */
  private trouble?: string;

  constructor(private readonly folder?: string) {
    if (!folder) return;
    mkdirSync(folder, { recursive: true });
    this.lock = new FolderLock(folder);
    this.lock.take();
    for (const file of readdirSync(folder)) this.load(join(folder, file));
  }

  get(roleId: number): Player | undefined {
    return this.players.get(roleId);
  }

  find(account: string): Player | undefined {
    return [...this.players.values()].find((player) => player.account === account);
  }

  /** The player who placed that order. */
  findBuyer(order: string): Player | undefined {
    return [...this.players.values()].find(({ shop }) => shop.orders.some(({ orderId }) => orderId === order));
  }

  put(player: Player): void {
    this.players.set(player.roleId, player);
    this.changed.add(player.roleId);
    if (this.folder) this.schedule(SAVE_DELAY);
  }

  /** Puts a player who is on disk before this returns. If the disk refuses, it throws, and the player stays as before. */
  putSafely(player: Player): void {
    if (this.folder) {
      this.claimFolder();
      this.write(player);
    }
    this.players.set(player.roleId, player);
    this.changed.delete(player.roleId);
  }

  remove(roleId: number): void {
    if (this.folder) rmSync(this.fileOf(roleId), { force: true });
    this.players.delete(roleId);
    this.changed.delete(roleId);
  }

  /** Writes every changed player now. Whom the disk refuses is tried again later, while the game goes on. */
  save(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
    if (!this.folder) return;
    const trouble = this.writeChanged();
    if (trouble) this.schedule(RETRY_DELAY);
    if (trouble && trouble !== this.trouble) console.error(`Players cannot be saved, the game goes on: ${trouble}`);
    if (!trouble && this.trouble) console.log('Players are saved again.');
    this.trouble = trouble;
  }

  /** Writes what is left and gives the folder free. */
  close(): void {
    this.save();
    clearTimeout(this.timer);
    this.lock?.release();
  }

  private schedule(delay: number) {
    this.timer ??= setTimeout(() => this.save(), delay);
  }

  private writeChanged(): string | undefined {
    let trouble: string | undefined;
    const attempt = (work: () => void) => {
      try {
        work();
      } catch (error) {
        trouble ??= String(error);
      }
    };
    attempt(() => this.claimFolder());
    if (trouble) return trouble;
    for (const roleId of this.changed) {
      attempt(() => {
        this.write(this.players.get(roleId)!);
        this.changed.delete(roleId);
      });
    }
    return trouble;
  }

  /** Makes sure that the folder is still this server's. Into one that somebody has emptied or removed, everybody is written anew. */
  private claimFolder() {
    if (this.lock!.isHeld()) return;
    mkdirSync(this.folder!, { recursive: true });
    this.lock!.take();
    for (const roleId of this.players.keys()) this.changed.add(roleId);
    this.schedule(SAVE_DELAY);
  }

  private write(player: Player) {
    const file = this.fileOf(player.roleId);
    writeFileSync(file + TEMPORARY, writeDocument(player), { flush: true });
    renameSync(file + TEMPORARY, file);
    flushFolder(this.folder!);
  }

  private fileOf(roleId: number) {
    return join(this.folder!, `${roleId}.json`);
  }

  private load(file: string) {
    if (file.endsWith(TEMPORARY)) return rmSync(file);
    if (!file.endsWith('.json')) return;
    try {
      const player = readDocument(readFileSync(file, 'utf8'));
      this.players.set(player.roleId, player);
    } catch (error) {
      renameSync(file, `${file}.damaged`);
      console.error(`${file} cannot be read and was set aside.`, error);
    }
  }
}

/** Without it a power cut may undo a renaming. Windows neither has nor needs it. */
function flushFolder(folder: string) {
  if (process.platform === 'win32') return;
  const handle = openSync(folder, 'r');
  try {
    fsyncSync(handle);
  } finally {
    closeSync(handle);
  }
}
