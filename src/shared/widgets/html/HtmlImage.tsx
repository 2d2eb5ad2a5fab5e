import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';

type Props = { uri: string; alt?: string; width: number; height: number; maxWidth?: number };

/** A picture at its own size, or as wide as there is room. */
export const HtmlImage = ({ uri, alt, width, height, maxWidth }: Props) => {
  const [size, setSize] = useState(width && height ? { width, height } : undefined);
  const isKnown = size !== undefined;
  useEffect(() => {
    if (isKnown) return;
    let isShown = true;
    Image.getSize(
      uri,
      (naturalWidth, naturalHeight) => {
        const shownWidth = width || naturalWidth;
        if (isShown && naturalWidth && naturalHeight)
          setSize({ width: shownWidth, height: (shownWidth * naturalHeight) / naturalWidth });
      },
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, [isKnown, uri, width]);

  if (!size) return null;
  const box = { width: Math.min(size.width, maxWidth ?? size.width), maxWidth: '100%' } as const;
  return (
    // On the picture itself phones would keep the height that goes with the whole width.
    <View style={[box, { marginVertical: 5 }]}>
      <Image
        alt={alt}
        source={{ uri }}
        resizeMode="contain"
        style={{ width: '100%', aspectRatio: size.width / size.height }}
      />
    </View>
  );
};
