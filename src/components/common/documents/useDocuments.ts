import { useRef } from 'react';
import { tokenRenewed } from '@/shared/account/renewal';
import { alertErrApi } from '@/shared/alerts';
import { askingScreen } from '@/shared/navigation/players';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { DOCUMENT_STORAGE_HOST } from '@/shared/settings';
import { showBriefly } from '@/shared/widgets/Toast';
import { getDocumentDigital } from '@/store/digital-classroom/slice';
import type { AssignedDocument, SignedDownload } from '@/store/digital-classroom/types';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { downloadFile } from './downloadFile';
import { FileType, isHideViewDocument } from './kinds';

/** The storage has signed the address for its own host, whatever name the address has. */
const saveSigned = (
  { preSignedUrl, fileName, contentType }: SignedDownload,
  host: string,
  tell: (work: () => void) => void,
): Promise<void> =>
  downloadFile({
    link: preSignedUrl,
    name: fileName,
    type: contentType,
    header: { Accept: 'application/json, text/plain, */*', Host: host },
    tell,
  });

/**
 * What pupils do with the papers that teachers give them:
 *
 *     const { viewDocument, downloadDocument } = useDocuments();
 */
export const useDocuments = () => {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const underWay = useRef(new Set<string>());

  /** Where the file can be fetched for a while. */
  const sign = async (fileId: string): Promise<SignedDownload> => {
    // After a night the pupil or their phone may ask before anything else does.
    await tokenRenewed();
    const { data } = await awaitRequest(dispatch, getDocumentDigital, { body: { fileId } });
    if (!data?.preSignedUrl) throw new Error('No download address');
    return data;
  };

  const viewDocument = (item: AssignedDocument) => {
    if (item.typeFile === FileType.URL) {
      navigation.navigate('DigitalDocument', { item, type: false });
    } else navigation.navigate('ViewDocumentCourseWare', { item });
  };
  const downloadDocument = async ({ _id }: AssignedDocument, host = DOCUMENT_STORAGE_HOST) => {
    // On a slow line nothing tells that it has begun, and an impatient pupil would get it twice.
    if (underWay.current.has(_id)) return showBriefly('Đang tải xuống…');
    underWay.current.add(_id);
    const { tell } = askingScreen();
    const found = await sign(_id).catch(() => undefined);
    if (found) await saveSigned(found, host, tell);
    else tell(() => alertErrApi());
    underWay.current.delete(_id);
  };
  return {
    sign,
    viewDocument,
    downloadDocument,
    /** What a card's only button does. */
    takeDocument: (item: AssignedDocument) =>
      isHideViewDocument(item.typeFile) ? void downloadDocument(item) : viewDocument(item),
  };
};
