import { type ReactNode, useRef, useState } from 'react';
import { ActivityIndicator, Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import Animated, { LinearTransition, ZoomOut } from 'react-native-reanimated';
import { getExtensionByMime } from '@/components/common/documents/downloadFile';
import { showAlert } from '@/platform/alert';
import { isBrowser } from '@/platform/device-info';
import { pickDocuments } from '@/platform/documents';
import { type Picture, pickPhoto } from '@/platform/pictures';
import { alertErrApi } from '@/shared/alerts';
import { useLatest } from '@/shared/hooks/useLatest';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { showToast } from '@/shared/widgets/Toast';
import type { SharedFile } from '@/store/school-online/types';
import { documentTypeOf, fileIcon, TypeFileEnum } from './kinds';
import { DashedBox, EditorForm, Heading } from './parts';
import type { EditorProps, SharedUpload } from './types';
import { useBringToStorage, useSubmission } from './useSubmission';

const LIMIT = 5;

type Picked = SharedUpload & {
  typeFile: number;
  name: string;
  /** Systems copy what is picked: the same file has another address each time. */
  key: string;
};

const keyOf = (address: string, name?: string | null, size?: number) =>
  name && size ? `${name} ${size}` : address;

const lastPart = (text: string, sign: string) => text.slice(text.lastIndexOf(sign) + 1);

const UNKNOWN: Picture = { uri: '', width: 0, height: 0 };

const choosePhoto = async (): Promise<Picked[]> => {
  // Browsers fail at a file whose kind they can't tell, as Chrome does at an iPhone's photo.
  const photo = await (isBrowser ? pickPhoto().catch(() => UNKNOWN) : pickPhoto());
  if (!photo) return [];
  // An iPhone's own kind: nobody could see it, the teacher included.
  if (isBrowser && !photo.width) {
    alertErrApi(undefined, 'Kích thước ảnh không hợp lệ');
    return [];
  }
  const { uri: address, mimeType, fileName, fileSize } = photo;
  const [, ending] = /^(?!data:|blob:).*\.(\w+)$/.exec(address) ?? [];
  const extension = mimeType ? lastPart(mimeType, '/') : (ending ?? 'jpeg');
  return [
    {
      address,
      extension,
      type: mimeType ?? `image/${extension}`,
      typeFile: TypeFileEnum.IMAGE,
      name: '',
      key: keyOf(address, fileName, fileSize),
    },
  ];
};

const OFFICE = 'application/vnd.openxmlformats-officedocument.';
const DOCUMENTS = [
  'application/pdf',
  `${OFFICE}wordprocessingml.document`,
  `${OFFICE}presentationml.presentation`,
  `${OFFICE}spreadsheetml.sheet`,
];

const chooseDocuments = async (): Promise<Picked[]> =>
  (await pickDocuments(DOCUMENTS)).map(({ address, name, type, size }) => {
    const ending = lastPart(name, '.');
    // Papers out of a cloud may have a title only.
    const extension = [ending, getExtensionByMime(type)].find(documentTypeOf) ?? ending;
    const typeFile = documentTypeOf(extension);
    return { address, extension, type, typeFile, name, key: keyOf(address, name, size) };
  });

const KINDS = {
  photos: {
    heading: undefined,
    add: 'Thêm ảnh',
    tooMany: 'Chỉ được thêm tối đa 5 ảnh',
    added: undefined,
    choose: choosePhoto,
  },
  documents: {
    heading: 'Thêm file đính kèm (.pdf, .docx, .pptx, .xlsx)',
    add: 'Thêm file',
    tooMany: 'Chỉ được thêm tối đa 5 file',
    added: 'Thêm file thành công! ✅',
    choose: chooseDocuments,
  },
};

/** Nothing enters by an animation: in Safari's engine it may never begin, and hide the photo. */
const Tile = ({ file, onRemove }: { file: Picked; onRemove: () => void }) => (
  <Animated.View exiting={ZoomOut} layout={LinearTransition.delay(100)} style={styles.tile}>
    {file.typeFile === TypeFileEnum.IMAGE ? (
      <Image alt="Ảnh đã chọn" source={{ uri: file.address }} style={styles.photo} />
    ) : (
      <>
        <Image source={fileIcon(file.typeFile)} />
        <Text numberOfLines={2} style={styles.name}>
          {file.name}
        </Text>
      </>
    )}
    <Pressable
      role="button"
      aria-label={`Xóa ${file.name || 'ảnh'}`}
      hitSlop={10}
      onPress={onRemove}
      style={styles.remove}
    >
      <Icon name="times" size={12} color={COLORS.RED} />
    </Pressable>
  </Animated.View>
);

const useFiles = ({ choose, tooMany, added }: (typeof KINDS)[keyof typeof KINDS]) => {
  const [files, setFiles] = useState<Picked[]>([]);
  const [isPicking, setPicking] = useState(false);
  const isOpen = useRef(false);
  const begin = useLatest();

  const add = async () => {
    if (isOpen.current) return;
    if (files.length >= LIMIT) return showAlert('', tooMany);
    isOpen.current = true;
    setPicking(true);
    const isHere = begin();
    try {
      // A paper may take minutes out of its cloud.
      const picked = await choose();
      if (picked.length === 0 || !isHere()) return;
      const fresh = picked.filter(({ key }) => files.every(file => file.key !== key));
      if (files.length + fresh.length > LIMIT) return showAlert('', tooMany);
      setFiles(left => [...fresh, ...left]);
      if (added) showToast('success', 'Thông báo', added);
    } catch {
      // The system tells by itself why it opens no library.
    } finally {
      isOpen.current = false;
      setPicking(false);
    }
  };
  const remove = (file: Picked) =>
    showAlert('', 'Bạn có chắc chắn xóa ảnh này không?', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Đồng ý', onPress: () => setFiles(left => left.filter(one => one !== file)) },
    ]);
  return { files, isPicking, add, remove };
};

const editorOf =
  (kind: keyof typeof KINDS) =>
  ({ assignId }: EditorProps): ReactNode => {
    const { heading, add: label } = KINDS[kind];
    const { files, isPicking, add, remove } = useFiles(KINDS[kind]);
    const bring = useBringToStorage();
    const { submit, form } = useSubmission(assignId);

    /** All or nothing: what is handed in can't be completed later. The next press sends the rest. */
    const collect = async (): Promise<SharedFile[]> => {
      const arrived: SharedFile[] = [];
      const outcomes = await Promise.allSettled(
        files.map(async file => {
          const urlFile = await bring(file);
          arrived.push({ typeFile: file.typeFile, urlFile });
        }),
      );
      if (outcomes.every(({ status }) => status === 'fulfilled')) return arrived;
      showAlert('', 'Gặp lỗi khi upload ảnh');
      return [];
    };
    const handIn = () => {
      if (files.length > 0) void submit(collect);
      else showAlert('', 'Vui lòng chọn ít nhất một ảnh');
    };
    return (
      // An old phone takes seconds to hand a photo over. A browser's dialog may close without a word.
      <EditorForm {...form} isUploading={isPicking && !isBrowser} onSubmit={handIn}>
        <DashedBox>
          {heading && <Heading text={heading} />}
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.row}
          >
            <Pressable
              role="button"
              aria-label={label}
              disabled={form.isBusy}
              onPress={() => void add()}
              style={styles.tile}
            >
              {isPicking ? (
                <ActivityIndicator color={COLORS.FADE_BLUE} />
              ) : (
                <Icon name="plus-circle" size={32} color={COLORS._C4C4C4} />
              )}
            </Pressable>
            {files.map(file => (
              <Tile key={file.key} file={file} onRemove={() => !form.isBusy && remove(file)} />
            ))}
          </ScrollView>
        </DashedBox>
      </EditorForm>
    );
  };

export const PhotoEditor = editorOf('photos');
export const DocumentEditor = editorOf('documents');

const styles = StyleSheet.create({
  row: { gap: 12, paddingVertical: 12, paddingHorizontal: 4 },
  tile: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 4,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 1px 5px rgba(43, 65, 130, 0.25)',
  },
  photo: { width: '100%', height: '100%', borderRadius: 6, resizeMode: 'contain' },
  name: { ...textStyle('regular', RFFonsize(10), COLORS.TEXT), textAlign: 'center' },
  remove: {
    position: 'absolute',
    top: -6,
    right: -6,
    padding: 5,
    borderRadius: 11,
    backgroundColor: COLORS.LINE_LIGHT,
  },
});
