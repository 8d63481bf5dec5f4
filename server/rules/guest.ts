import type { GameServer } from '../game-server';

// biome-ignore lint/suspicious/noExplicitAny: every path has a reply of its own
export type Reply = { code: number } & Record<string, any>;

/** Somebody who talks to a game server as the client does: a login, an enter, then requests with both headers. */
export class Guest {
  /** The enter reply. */
  entered!: Reply;
  private headers: Record<string, string> = { 'Game-RoleId': 'undefined', 'Game-Session': 'undefined' };

  private constructor(
    private readonly server: GameServer,
    private readonly name: string,
  ) {}

  static async enter(server: GameServer, name = 'Anna'): Promise<Guest> {
    const guest = new Guest(server, name);
    const { token } = await guest.ask('/game/login', { third_plat: 'visitor', third_token: `2${name}` });
    guest.entered = await guest.ask('/game/enter', { token });
    const { roleId, session } = guest.entered;
    guest.headers = { 'Game-RoleId': String(roleId), 'Game-Session': session };
    return guest;
  }

  /** The same person, entering once more. */
  again(): Promise<Guest> {
    return Guest.enter(this.server, this.name);
  }

  ask(path: string, body: object = {}): Promise<Reply> {
    return this.send(path, JSON.stringify(body));
  }

  async send(path: string, body: string): Promise<Reply> {
    const { text } = await this.server.answer({ path, headers: this.headers, body });
    return JSON.parse(text);
  }

  /** The player as the server knows it now. */
  get player() {
    return this.server.players.get(this.entered.roleId)!;
  }
}
