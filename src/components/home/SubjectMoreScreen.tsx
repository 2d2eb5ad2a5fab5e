import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GreetingHeader } from '@/components/common/header/GreetingHeader';
import { chaptersOf } from '@/components/common/practice/chaptersOf';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { PanelHeader } from '@/shared/widgets/PanelHeader';
import { SubjectTiles } from '@/shared/widgets/SubjectTiles';

/** All subjects, when the home tab has room for some of them only. */
export const SubjectMoreScreen = ({ navigation, route }: ScreenProps<'SubjectMore'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <HeaderBack
        title="Đề xuất tự luyện"
        color={colors.text}
        backgroundColor="transparent"
        viewDark
        navigation={navigation}
      />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + 20 }}>
        <GreetingHeader title="Bạn muốn học gì hôm nay ?" />
        <PanelHeader title="Đề xuất tự luyện" textRight="" />
        <SubjectTiles
          subjects={route.params?.data ?? []}
          firstDelay={500}
          onPress={subject => navigation.replace('PracticeChapter', chaptersOf(subject))}
        />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
