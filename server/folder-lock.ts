import { randomUUID } from 'node:crypto';
import { readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { uptime } from 'node:os';
import { join } from 'node:path';

/** Those that this process holds: a mark with its number may also come from a process that had the number before. */
const ownMarks = new Set<string>();

/** A lock file that keeps other servers out of a folder. What a killed server has left behind does not count. */
export class FolderLock {
  private readonly file: string;
  private readonly mark = `${process.pid} ${randomUUID()}`;

  constructor(private readonly folder: string) {
    this.file = join(folder, 'lock');
  }

  /** Throws while another server has the folder. */
  take(): void {
    const mark = this.read();
    if (mark !== undefined && this.isInUse(mark)) {
      const holder = `Another server (process ${mark.split(' ')[0]}) keeps its players in ${this.folder}.`;
      throw new Error(`${holder} Stop it first. If there is none, remove ${this.file}.`);
    }
    rmSync(this.file, { force: true });
    writeFileSync(this.file, this.mark, { flag: 'wx' });
    ownMarks.add(this.mark);
  }

  /** False if the lock is gone, with its folder or alone, or came out empty on a full disk. Throws if another server has taken it. */
  isHeld(): boolean {
    const mark = this.read();
    if (mark && mark !== this.mark) throw new Error(`Another server has taken ${this.folder}.`);
    return mark === this.mark;
  }

  release(): void {
    if (ownMarks.delete(this.mark) && this.read() === this.mark) rmSync(this.file);
  }

  private read(): string | undefined {
    try {
      return readFileSync(this.file, 'utf8');
    } catch (error) {
      if (codeOf(error) === 'ENOENT') return undefined;
      throw error;
    }
  }

  private isInUse(mark: string): boolean {
    const startOfMachine = Date.now() - 1000 * uptime();
    if (statSync(this.file).mtimeMs < startOfMachine) return false;
    const holder = Number.parseInt(mark, 10);
    return holder === process.pid ? ownMarks.has(mark) : isRunning(holder);
  }
}

function isRunning(id: number): boolean {
  try {
    return process.kill(id, 0);
  } catch (error) {
    return codeOf(error) === 'EPERM';
  }
}

function codeOf(error: unknown): string | undefined {
  return (error as NodeJS.ErrnoException).code;
}
