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

/** Lets the user choose several files of these MIME types. None when the user cancels. */
export const pickDocuments = async (types: string[]): Promise<PickedDocument[]> => {
  // Else a browser reads every file into memory at once.
  const { assets } = await getDocumentAsync({ type: types, multiple: true, base64: false });
  return (assets ?? []).map(({ name, mimeType = '', uri, size }) => ({
    name,
    type: mimeType,
    address: uri,
    size,
  }));
};
