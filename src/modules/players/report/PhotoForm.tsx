import { useState } from 'react';
import {
  Image,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import type { Picture } from '@/platform/pictures';
import { useEndAboveKeyboard } from '@/shared/hooks/useEndAboveKeyboard';
import { COLORS } from '@/shared/theme/colors';
import { OutlineButton } from '../shared/OutlineButton';
import { Busy, DescriptionField, KindSelect } from './parts';
import { stylesCorvane as styles } from './stylesCorvane';
import type { ReportFormProps } from './types';
import { choosePhoto, useReport } from './useReport';

/** The place tells the code. */
const KINDS = [
  'Lỗi nội dung sai, đánh máy',
  'Đáp án câu hỏi sai',
  'Hình ảnh bị lỗi',
  'Nội dung học liệu sai',
];

const PHOTO_WIDTH = 150;
const heightOf = ({ width, height }: Picture) =>
  Math.max(150, Math.min(350, (PHOTO_WIDTH * height) / width || 0));

export const PhotoForm = ({ question, close }: ReportFormProps) => {
  const { width, height } = useWindowDimensions();
  const [kind, setKind] = useState<number>();
  const [description, setDescription] = useState('');
  const [photo, setPhoto] = useState<Picture>();
  const { isBusy, send } = useReport(question, close);
  const { avoiding, scrolling, field } = useEndAboveKeyboard();

  const pick = async () => {
    const chosen = await choosePhoto();
    if (chosen) setPhoto(chosen);
  };

  return (
    <Busy isBusy={isBusy} close={close}>
      <KeyboardAvoidingView {...avoiding} style={styles.veil}>
        <View style={[styles.frame, { width: 0.9 * width, maxHeight: 0.88 * height }]}>
          <View style={[styles.card, { minHeight: 0.7 * height }]}>
            <ScrollView
              {...scrolling}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.content}
            >
              <View style={styles.head}>
                <Image source={require('./images/icon_bug.png')} />
                <Text role="heading" style={styles.title}>
                  {'Báo lỗi câu hỏi '}
                  <Text style={styles.number}>{`#${question.questionNumber}`}</Text>
                </Text>
              </View>

              <Text style={styles.label}>Chụp ảnh lỗi</Text>
              <Pressable
                role="button"
                aria-label={photo ? 'Chọn ảnh khác' : 'Chụp ảnh lỗi'}
                onPress={pick}
                style={[styles.dashed, styles.photoBox]}
              >
                {photo ? (
                  <Image
                    source={{ uri: photo.uri }}
                    style={[styles.photo, { height: heightOf(photo) }]}
                  />
                ) : (
                  <>
                    <Image source={require('./images/icon_add_photo.png')} />
                    <Text style={styles.text}>Chụp ảnh lỗi</Text>
                  </>
                )}
              </Pressable>

              <Text style={styles.label}>Phân loại lỗi</Text>
              <View style={styles.dashed}>
                <KindSelect
                  kinds={KINDS}
                  choice={kind}
                  onChoose={setKind}
                  textStyle={styles.text}
                  entryStyle={styles.choice}
                />
              </View>

              <Text style={styles.label}>Vui lòng mô tả lỗi bạn gặp phải</Text>
              <DescriptionField
                {...field}
                aria-label="Vui lòng mô tả lỗi bạn gặp phải"
                value={description}
                onChangeText={setDescription}
                style={styles.dashed}
              />
              <OutlineButton
                title="GỬI"
                color={COLORS.WHITE}
                fontSize={16}
                backgroundColor={COLORS.GREEN}
                borderWidth={0}
                borderRadius={22}
                height={44}
                onPress={() =>
                  send({
                    error: kind ?? 0,
                    description,
                    photo: photo?.uri,
                    unwritten: 'Gửi báo cáo thất bại!',
                  })
                }
              />
            </ScrollView>
          </View>
          <Pressable role="button" aria-label="Đóng" onPress={close} style={styles.close}>
            <Image source={require('./images/icon_close.png')} />
          </Pressable>
        </View>
      </KeyboardAvoidingView>
    </Busy>
  );
};
