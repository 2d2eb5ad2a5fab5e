import { Fragment, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { openAddress } from '@/platform/open-outside';
import { COLORS } from '@/shared/theme/colors';
import { HtmlImage } from './HtmlImage';
import { linkOf, styleOf, type TagStyles, toPieces } from './inline';
import type { HtmlElement, HtmlNode } from './parse';
import { splitStyle } from './styles';

const BLOCKS = new Set(
  (
    'address article aside blockquote body center dd details div dl dt fieldset figcaption figure ' +
    'footer form h1 h2 h3 h4 h5 h6 header hr html img li main nav ol p pre section summary table ' +
    'tbody td tfoot th thead tr ul'
  ).split(' '),
);

/** What every block passes on to the blocks in it. */
export type Flow = { text: TextStyle; tags: TagStyles; contentWidth?: number };

const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && (BLOCKS.has(node.tag) || node.children.some(isBlock));

const asLink = (href: string) => ({
  role: 'link' as const,
  onPress: () => void openAddress(href).catch(() => {}),
});

const Paragraph = ({ nodes, flow }: { nodes: HtmlNode[]; flow: Flow }) => {
  const pieces = toPieces(nodes, flow.tags);
  if (pieces.length === 0) return null;
  return (
    <Text style={flow.text}>
      {pieces.map(({ text, style, href }, index) =>
        !style && !href ? (
          text
        ) : (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: another text makes new pieces
            key={index}
            style={style}
            {...(href && asLink(href))}
          >
            {text}
          </Text>
        ),
      )}
    </Text>
  );
};

const Picture = ({ element, flow }: { element: HtmlElement; flow: Flow }) => {
  const { src = '', alt, width, height } = element.attributes;
  const uri = src.trim().replace(/^\/\//, 'https://');
  if (!/^(https?:\/\/|data:image\/)/i.test(uri)) return null;
  const points = (value = '') => (value.includes('%') ? 0 : Number.parseFloat(value) || 0);
  return (
    <HtmlImage
      key={uri}
      uri={uri}
      alt={alt}
      width={points(width)}
      height={points(height)}
      maxWidth={flow.contentWidth}
    />
  );
};

const List = ({ element, flow }: { element: HtmlElement; flow: Flow }) => {
  let number = Number.parseInt(element.attributes.start ?? '1', 10) || 1;
  return element.children.map((item, index) => {
    if (typeof item === 'string') return null;
    const { text } = splitStyle(styleOf(item, flow.tags));
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: another text makes a new list
      <View key={index} style={styles.item}>
        <Text style={[flow.text, text, styles.mark]}>
          {element.tag === 'ol' ? `${number++}.` : '•'}
        </Text>
        <View style={styles.rest}>
          <Block element={item} flow={flow} />
        </View>
      </View>
    );
  });
};

const Block = ({ element, flow }: { element: HtmlElement; flow: Flow }): ReactNode => {
  const { text, box } = splitStyle(styleOf(element, flow.tags));
  const inner: Flow = { ...flow, text: { ...flow.text, ...text } };
  const { tag } = element;
  if (tag === 'img') return <Picture element={element} flow={flow} />;
  if (tag === 'hr') return <View style={styles.line} />;
  const href = linkOf(element);
  if (href) {
    return (
      <Pressable {...asLink(href)} style={box}>
        <Nodes nodes={element.children} flow={inner} />
      </Pressable>
    );
  }
  return (
    <View
      style={[tag === 'tr' && styles.tableRow, (tag === 'td' || tag === 'th') && styles.cell, box]}
    >
      {tag === 'ul' || tag === 'ol' ? (
        <List element={element} flow={inner} />
      ) : (
        <Nodes nodes={element.children} flow={inner} />
      )}
    </View>
  );
};

/** Blocks below each other, and whatever stands between two of them as one paragraph. */
export const Nodes = ({ nodes, flow }: { nodes: HtmlNode[]; flow: Flow }) => {
  const drawn: ReactNode[] = [];
  let line: HtmlNode[] = [];
  const endLine = () => {
    if (line.length > 0) drawn.push(<Paragraph nodes={line} flow={flow} />);
    line = [];
  };
  for (const node of nodes) {
    if (isBlock(node)) {
      endLine();
      drawn.push(<Block element={node} flow={flow} />);
    } else line.push(node);
  }
  endLine();
  // biome-ignore lint/suspicious/noArrayIndexKey: another text makes new blocks
  return drawn.map((block, index) => <Fragment key={index}>{block}</Fragment>);
};

const styles = StyleSheet.create({
  line: { height: 1, marginVertical: 8, backgroundColor: COLORS._C4C4C4 },
  item: { flexDirection: 'row', gap: 6, marginVertical: 2 },
  mark: { minWidth: 16, textAlign: 'right' },
  rest: { flex: 1 },
  tableRow: { flexDirection: 'row' },
  cell: { flex: 1, padding: 6, borderWidth: 0.5, borderColor: COLORS._C4C4C4 },
});
