import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';

type Props = {
  title: string;
  picture?: ImageSourcePropType;
  isExpanded: boolean;
  isWaiting: boolean;
};

/** What a tap opens: a topic with its picture, or a plain sub-topic. */
export const SectionBar = ({ title, picture, isExpanded, isWaiting }: Props) => {
  const colors = useColors();
  return (
    <View
      style={[
        picture ? styles.topic : styles.subTopic,
        picture !== undefined && { backgroundColor: colors.backgroundTile },
      ]}
    >
      {picture && <Image source={picture} />}
      <Text
        numberOfLines={1}
        style={[picture ? styles.topicName : styles.subTopicName, { color: colors.text }]}
      >
        {title}
      </Text>
      {isWaiting ? (
        <ActivityIndicator size="small" color={colors.text} aria-label="Đang tải" />
      ) : (
        <View style={isExpanded && styles.open}>
          <Icon name="angle-down" size={14} color={colors.text} />
        </View>
      )}
    </View>
  );
};

const name = { flex: 1 };

const styles = StyleSheet.create({
  topic: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 20,
    marginVertical: 5,
    paddingHorizontal: 14,
    borderRadius: 10,
  },
  topicName: { ...name, ...textStyle('bold', RFFonsize(14)) },
  subTopic: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginLeft: 40,
    marginRight: 34,
  },
  subTopicName: { ...name, ...textStyle('bold', RFFonsize(13)) },
  open: { transform: [{ rotate: '180deg' }] },
});
