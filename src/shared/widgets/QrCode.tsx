import type { Ref } from 'react';
import { useMemo } from 'react';
import { processColor } from 'react-native';
import { G, Path, Rect, Svg } from 'react-native-svg';
import { encode } from 'uqr';
import { COLORS } from '@/shared/theme/colors';
import { RFSquare } from '@/shared/theme/sizing';

type Props = {
  /** For a picture of the code: `pictureOf(svg)`. */
  ref?: Ref<Svg>;
  value?: string;
  /** In points, with the edge. */
  size?: number;
  /** The darker of the two draws the squares: readers don't know codes on a dark ground. */
  color?: string;
  backgroundColor?: string;
  /** Puts the app's mark into the middle. */
  hasLogo?: boolean;
};

/** Readers need some space around the code, in squares: the page, or a gallery, may be dark. */
const EDGE = 4;
/** Of the side. As much may be covered where a third of the code can be restored. */
const LOGO = 0.22;

/** One path for all squares: a drawing of its own for each would take an old phone a second. */
export const squaresOf = (rows: boolean[][]): string =>
  rows
    .flatMap((row, y) =>
      row.flatMap((isDark, x) => {
        if (!isDark || row[x - 1]) return [];
        const end = row.indexOf(false, x);
        const width = (end < 0 ? row.length : end) - x;
        return `M${x} ${y}h${width}v1h-${width}z`;
      }),
    )
    .join('');

const lightness = (color: string) => {
  const value = Number(processColor(color));
  return ((value >> 16) & 255) + ((value >> 8) & 255) + (value & 255);
};

/** A drawing, not a picture: sharp at any size. */
export const QrCode = ({
  ref,
  value,
  size = RFSquare(60),
  color = 'black',
  backgroundColor = 'white',
  hasLogo = false,
}: Props) => {
  const text = value || 'NA';
  const { side, squares } = useMemo(() => {
    const code = encode(text, { border: 0, ecc: hasLogo ? 'H' : 'M' });
    return { side: code.size, squares: squaresOf(code.data) };
  }, [text, hasLogo]);

  const isTurned = lightness(color) > lightness(backgroundColor);
  const [dark, light] = isTurned ? [backgroundColor, color] : [color, backgroundColor];
  const scale = size / (side + 2 * EDGE);
  const logo = side * LOGO;
  return (
    <Svg ref={ref} aria-label="Mã QR" width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
      <Rect width={size} height={size} fill={light} />
      <G transform={`scale(${scale}) translate(${EDGE} ${EDGE})`}>
        <Path d={squares} fill={dark} />
        {hasLogo && (
          <G
            transform={`translate(${(side - logo) / 2} ${(side - logo) / 2}) scale(${logo / 512})`}
          >
            <Rect width={512} height={512} rx={90} fill={light} />
            {/* The leaves of `asserts/appIcon/mark.svg`. */}
            <Path
              fill={COLORS.DARK_BLUE}
              d="M256 458C130 408 52 276 60 74c126 24 196 152 196 384Z"
            />
            <Path
              fill={COLORS.LOGO_ORANGE}
              d="M256 458c126-50 204-182 196-384-126 24-196 152-196 384Z"
            />
          </G>
        )}
      </G>
    </Svg>
  );
};
