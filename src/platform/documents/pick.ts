// The package serves phones and browsers alike.
import { getDocumentAsync } from 'expo-document-picker';

export type PickedDocument = {
  name: string;
  /** Its MIME type, or nothing when the system knows none. */
  type: string;
  /** A copy of the app's own: the same file has another address each time it is picked. */
  address: string;
  /** In bytes, where the system tells it. */
  size?: number;
};

/** Makes a copy of the app's own, and tells its address. */
type Copy = (address: string, name: string) => Promise<string>;

/** Without `copy` the package makes the copies. */
export const pickerWith =
  (copy?: Copy) =>
  /** Lets the user choose several files of these MIME types. None when the user cancels. */
  async (types: string[]): Promise<PickedDocument[]> => {
    const { assets } = await getDocumentAsync({
      type: types,
      multiple: true,
      // Else a browser reads every file into memory at once.
      base64: false,
      copyToCacheDirectory: !copy,
    });
    const documents = (assets ?? []).map(async ({ name, mimeType = '', uri, size }) => ({
      name,
      type: mimeType,
      address: copy ? await copy(uri, name) : uri,
      size,
    }));
    return Promise.all(documents);
  };
