import { useMemo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { type Flow, Nodes } from './html/blocks';
import type { TagStyles } from './html/inline';
import { parseHtml } from './html/parse';
import { splitStyle } from './html/styles';

type Props = {
  html?: string | null;
  /** The widest that pictures may be. */
  contentWidth?: number;
  /** By tag name; `body` counts for all. */
  tagsStyles?: TagStyles;
  baseFontStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Draws HTML from the services with native texts. Other pupils write part of it: it never becomes
 * a page, nothing in it runs, and links open outside.
 */
export const HtmlView = ({
  html,
  contentWidth,
  tagsStyles = {},
  baseFontStyle,
  containerStyle,
}: Props) => {
  const colors = useColors();
  const nodes = useMemo(() => parseHtml(html ?? ''), [html]);
  const { text, box } = splitStyle(tagsStyles.body ?? {});
  const flow: Flow = {
    text: {
      ...textStyle('regular', RFFonsize(14), colors.textIntro),
      ...StyleSheet.flatten(baseFontStyle),
      ...text,
    },
    tags: tagsStyles,
    contentWidth,
  };
  return (
    <View style={[containerStyle, box]}>
      <Nodes nodes={nodes} flow={flow} />
    </View>
  );
};
