/**
 * Stands in for `expo-file-system`, as it is on an iPhone: a write ends later, and at an update the app's
 * folder gets another name while the cache is emptied.
 */
let updates = 0;
/** By their place in the app's folder. */
const files = new Map<string, string>();

const home = () => `file:///var/mobile/Containers/Data/Application/${updates}/`;
const later = () => new Promise(resolve => setTimeout(resolve, 0));

class Entry {
  uri: string;
  constructor(...parts: (string | Entry)[]) {
    this.uri = parts.map(part => (typeof part === 'string' ? part : part.uri)).join('/');
  }
}

export class Directory extends Entry {
  create() {}
  list() {
    const folder = `${this.uri.slice(home().length)}/`;
    const inside = [...files.keys()].filter(place => place.startsWith(folder));
    return inside.map(place => new File(this, place.slice(folder.length)));
  }
}

export class File extends Entry {
  private get place() {
    // Whatever lies in a folder of an earlier name is out of reach.
    return this.uri.startsWith(home()) ? this.uri.slice(home().length) : this.uri;
  }
  get size() {
    return files.get(this.place)?.length ?? 0;
  }
  get name() {
    return this.uri.replace(/.*\//, '');
  }
  get extension() {
    return /\.\w+$/.exec(this.uri)?.[0] ?? '';
  }
  create() {
    files.set(this.place, '');
  }
  async write(content: string) {
    await later();
    files.set(this.place, content);
  }
  async copy(to: File) {
    const content = files.get(this.place);
    if (content === undefined) throw new Error('The file doesn’t exist');
    await later();
    files.set(to.place, content);
  }
  async move(to: File) {
    await this.copy(to);
    files.delete(this.place);
    this.uri = to.uri;
  }
  delete() {
    if (!files.delete(this.place)) throw new Error('The file doesn’t exist');
  }
  async text() {
    return files.get(this.place) ?? '';
  }
  async upload(to: string, { headers }: { headers: Record<string, string> }) {
    const { status } = await fetch(to, { method: 'PUT', headers, body: await this.text() });
    return { status };
  }
}

export const Paths = {
  get document() {
    return new Directory(`${home()}Documents`);
  },
  get cache() {
    return new Directory(`${home()}Library/Caches`);
  },
};

/** A file as cameras and recorders leave it. */
export const capture = (name: string, content = name) => {
  const { uri } = new File(Paths.cache, name);
  files.set(uri.slice(home().length), content);
  return uri;
};
export const updateApp = () => {
  updates += 1;
  for (const place of files.keys()) if (!place.startsWith('Documents/')) files.delete(place);
};
export const filesOfApp = () => [...files.values()];
