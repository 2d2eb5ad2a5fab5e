import { showAlert } from '@/platform/alert';
import { platformName } from '@/platform/device-info';
import { downloadFile as download } from '@/platform/downloads';

const EXTENSIONS: Record<string, string | undefined> = {
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document': 'docx',
  'application/pdf': 'pdf',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet': 'xlsx',
  'application/vnd.ms-excel': 'xls',
  'application/msword': 'doc',
  'application/vnd.openxmlformats-officedocument.presentationml.presentation': 'pptx',
  'image/png': 'png',
  'image/jpeg': 'jpeg',
  'image/jpg': 'jpg',
  'image/gif': 'gif',
  'image/bmp': 'bmp',
  'image/webp': 'webp',
  'image/svg+xml': 'svg',
  'image/tiff': 'tiff',
  'image/heic': 'heic',
  'image/heif': 'heif',
};

const cleaned = (name: string) => name.replace(/[`~!@#$%^&*()_|+\-=?;:'",.<>{}[\]\\/]/g, '');

export const getExtensionByMime = (type: string): string => EXTENSIONS[type] ?? cleaned(type);

/** Storage may call any file a stream of bytes: no app would open what is named so. */
const extensionOf = (type: string, name: string) =>
  EXTENSIONS[type] ?? /\.([a-z]\w{1,4})$/i.exec(name)?.[1] ?? cleaned(type);

type Wanted = {
  link: string;
  /** As the teacher named it; the device gets a name without signs. */
  name?: string | null;
  /** Its MIME type, which says how the device's name ends, if it says anything. */
  type?: string | null;
  header?: Record<string, string>;
  /** After the pupil has read how it went. */
  onEnd?: () => void;
  /** Of the screen that asked. */
  tell?: (work: () => void) => void;
};

/** Brings a file to the device and tells the pupil how that went. */
export const downloadFile = async ({
  link,
  name,
  type,
  header = {},
  onEnd = () => {},
  tell = work => work(),
}: Wanted): Promise<void> => {
  const say = (title: string, text: string) =>
    tell(() => showAlert(title, text, [{ text: 'Xác nhận', onPress: onEnd }]));
  const extension = extensionOf(type ?? '', name ?? '');
  const file = `file-${cleaned(name ?? '')}.${extension}`;
  try {
    const outcome = await download({
      address: link,
      name: file,
      type: Object.keys(EXTENSIONS).find(one => EXTENSIONS[one] === extension.toLowerCase()),
      headers: header,
      onRefused: () => say('Bị từ chối!', 'Bạn cần cấp quyền cho bộ nhớ để tải tệp xuống'),
    });
    if (outcome === 'cancelled') onEnd();
    else if (outcome === 'failed') say('', 'Tải xuống không thành công');
    else say('', `Tải xuống thành công${platformName === 'ios' ? '' : ` ${file}`}`);
  } catch {
    say('', 'Đã có lỗi xảy ra!');
  }
};
