import { StyleSheet, View } from 'react-native';
import { Globals } from '@/shared/globals';
import { COLORS } from '@/shared/theme/colors';
import { RFSquare } from '@/shared/theme/sizing';
import { BackButton } from './BackButton';
import { DropdownSelect } from './DropdownSelect';
import { HeaderTitle } from './HeaderTitle';
import { Icon } from './Icon';
import type { WithGoBack } from './MainHeader';

type Props = {
  title?: string;
  color?: string;
  backgroundColor?: string;
  viewDark?: boolean;
  /** False leaves the back button out. */
  isShow?: boolean;
  /** Replaces the navigation's back step. */
  goBack?: () => void;
  navigation?: WithGoBack;
  /** Shows the laboratory's choice of subjects. */
  dropfilter?: boolean;
  dataDropdown?: string[];
};

export const HeaderBack = ({
  title,
  color = COLORS.TEXT_HEADER,
  backgroundColor = COLORS.DARK_BLUE,
  viewDark = false,
  isShow = true,
  goBack,
  navigation,
  dropfilter,
  dataDropdown = [],
}: Props) => (
  <View style={[styles.bar, { backgroundColor }]}>
    {isShow && (
      <BackButton
        viewDark={viewDark}
        onPress={() =>
          requestAnimationFrame(() => {
            if (goBack) goBack();
            else navigation?.goBack();
          })
        }
      />
    )}
    <View style={styles.titleBox}>
      <HeaderTitle color={color}>{title}</HeaderTitle>
    </View>
    {!dropfilter && <View style={styles.gap} />}
    {dropfilter && (
      <DropdownSelect
        aria-label="Chọn môn học"
        data={dataDropdown}
        defaultIndex={0}
        placeholder="..."
        onSelect={position => Globals.searchLaborary?.(position)}
        icon={<Icon name="magnifying-glass" size={14} color={COLORS.DARK_BLUE} />}
        style={styles.subjects}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 60, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  titleBox: { flex: 1, marginLeft: 10 },
  gap: { width: RFSquare(30), height: RFSquare(30), borderRadius: 7 },
  subjects: { flex: 0.5 },
});
