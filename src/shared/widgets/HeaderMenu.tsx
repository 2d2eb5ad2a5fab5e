import { memo, type RefObject, useRef, useState } from 'react';
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { mainStyle } from '@/shared/theme/styles';
import type { Anchor } from './anchor';
import { BackButton } from './BackButton';
import { HeaderTitle } from './HeaderTitle';
import { Icon } from './Icon';
import type { WithGoBack } from './MainHeader';
import { PopupList } from './PopupList';
import { ScreenCallbacks } from './ScreenCallbacks';

type Entry = { name?: string; title?: string };

type Props<Item extends Entry> = {
  title?: string;
  bgColor?: string;
  style?: StyleProp<ViewStyle>;
  styleTitle?: StyleProp<TextStyle>;
  isBack?: boolean;
  /** Replaces the navigation's back step. */
  goBack?: () => void;
  navigation?: WithGoBack;
  data?: Item[];
  onPress?: (entry: Item) => void;
  colorIcon?: string;
  styleMenu?: StyleProp<ViewStyle>;
  /** Leaves the menu button out. */
  showIcon?: boolean;
};

type Newest = RefObject<Props<Entry>>;

const Menu = ({ newest }: { newest: Newest }) => {
  const { data = [], colorIcon = COLORS.WHITE } = newest.current;
  const colors = useColors();
  const button: Anchor = useRef(null);
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable
        ref={button}
        role="button"
        aria-label="Mở danh sách"
        aria-expanded={isOpen}
        hitSlop={12}
        onPress={() => setOpen(true)}
        style={{ width: 40, alignItems: 'center' }}
      >
        <Icon name="menu" size={20} color={colorIcon} />
      </Pressable>
      <PopupList
        anchor={button}
        visible={isOpen}
        labels={data.map(({ name, title }) => name || title || '')}
        width={220}
        style={{ backgroundColor: colors.colorItemProgress }}
        textStyle={{ color: colors.text }}
        onClose={() => setOpen(false)}
        onChoose={position => {
          const entry = data[position];
          if (entry) newest.current.onPress?.(entry);
        }}
      />
    </>
  );
};

const Bar = memo(({ newest }: { newest: Newest; data: unknown; title: unknown }) => {
  const { title = '', bgColor = COLORS.NAVY, isBack, showIcon, ...styles } = newest.current;
  const leave = () => {
    const { goBack, navigation } = newest.current;
    ScreenCallbacks.updateCategory?.();
    if (typeof goBack === 'function') goBack();
    else navigation?.goBack();
  };
  return (
    <View style={[mainStyle.headerContainer, { backgroundColor: bgColor }, styles.style]}>
      {isBack ? <BackButton onPress={leave} /> : <View style={{ flex: 1 }} />}
      <HeaderTitle style={[{ flexShrink: 1, marginHorizontal: 10 }, styles.styleTitle]}>
        {title}
      </HeaderTitle>
      <View style={[mainStyle.headerRight, styles.styleMenu]}>
        {!showIcon && <Menu newest={newest} />}
      </View>
    </View>
  );
});

/**
 * A title bar with a menu. Screens hand it new functions and styles at every turn, so it draws
 * itself again only for another `data` list or `title`; taps always reach the newest functions.
 */
export const HeaderMenu = <Item extends Entry>(props: Props<Item>) => {
  const newest = useRef(props as unknown as Props<Entry>);
  newest.current = props as unknown as Props<Entry>;
  return <Bar newest={newest} data={props.data} title={props.title} />;
};
