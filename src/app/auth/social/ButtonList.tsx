/*
 * Lays out the sign-in buttons of the outside providers in rows, with one arrangement for iOS and
 * one for Android. The lists name providers only; titles and icons come from a table, and the
 * handlers passed as props decide which buttons appear.
 */
import type { ImageSourcePropType } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { images } from '@/shared/images';
import { Row } from '@/shared/widgets/Row';
import { SocialButton } from './SocialButton';

/** A provider without a handler gets no button. */
export type Handlers = {
  signInGoogle?: () => void;
  signInApple?: () => void;
  signInMicrosoft: () => void;
  signInSoGdTPHCM: () => void;
};

/**
 * The `Record` type demands an entry for each handler, so a new provider does not compile until it
 * has a title and an icon.
 */
const buttons: Record<keyof Handlers, { title: string; icon: ImageSourcePropType }> = {
  signInGoogle: { title: 'Google', icon: images.icon_google },
  signInApple: { title: 'Apple', icon: images.icon_Apple },
  signInSoGdTPHCM: { title: 'Sở GD TPHCM', icon: images.icon_sogdtphcm },
  signInMicrosoft: { title: 'Microsoft', icon: images.icon_microsoft },
};

/**
 * Rows left empty by the filter are dropped, so they add no gap and `row[0]` exists as the key. If
 * Apple has no handler, Google's button fills the first row alone. A provider must not lead two
 * rows, or the keys would clash.
 */
const Rows = ({ rows, handlers }: { rows: (keyof Handlers)[][]; handlers: Handlers }) => (
  <View style={styles.block}>
    {rows
      .map(row => row.filter(name => handlers[name]))
      .filter(row => row.length > 0)
      .map(row => (
        <Row key={row[0]} style={styles.row}>
          {row.map(name => (
            <SocialButton key={name} {...buttons[name]} onPress={() => handlers[name]?.()} />
          ))}
        </Row>
      ))}
  </View>
);

/**
 * The second row, the same on both platforms.
 */
const below: (keyof Handlers)[] = ['signInSoGdTPHCM', 'signInMicrosoft'];

export const ButtonListIos = (handlers: Handlers) => (
  <Rows rows={[['signInGoogle', 'signInApple'], below]} handlers={handlers} />
);

export const ButtonListAndroid = (handlers: Handlers) => (
  <View style={styles.gap}>
    <Rows rows={[['signInGoogle'], below]} handlers={handlers} />
  </View>
);

const styles = StyleSheet.create({
  gap: { paddingTop: 10 },
  block: { marginHorizontal: 20, gap: 10 },
  row: { gap: 10 },
});
