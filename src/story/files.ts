// What makes up the game: its scripts in the order in which they run, and the list of its pictures and sounds.

export class CustomFile {
  constructor(
    readonly name: string,
    readonly version: string,
    readonly path: string,
    readonly type: 'script' | 'JSON',
  ) {}

  getName(): string {
    return this.name;
  }

  getPath(): string {
    return this.path;
  }

  getVersion(): string {
    return this.version;
  }
}

export class Game {
  readonly files: CustomFile[] = [];
  /** Another one for each build, so that no browser mixes old files with new ones. */
  readonly version = String(import.meta.env.VITE_BUILD);

  constructor(readonly name: string) {}

  addFile(file: CustomFile): void {
    this.files.push(file);
  }

  /** By its name, or by its place in the list. */
  getFile(which: string | number): CustomFile | undefined {
    return typeof which === 'number' ? this.files[which] : this.files.find(({ name }) => name === which);
  }
}

export const game = new Game('baby-tamsy-pirouella');
for (const script of ['index', 'Pirouella', 'AllLinkButtons']) game.addFile(new CustomFile(script, '0.0.0', `${script}.js`, 'script'));
game.addFile(new CustomFile('manifest.json', '0.0.0', 'manifest.json', 'JSON'));
