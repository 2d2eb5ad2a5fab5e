// The package serves phones and browsers alike.
import { VideoView as Film, useVideoPlayer } from 'expo-video';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = { address: string; style?: StyleProp<ViewStyle>; testID?: string };

/** A film with the system's controls. It waits for its user to start it. */
export const VideoView = ({ address, style, testID }: Props) => {
  const player = useVideoPlayer(address);
  return (
    <Film
      // The package's browser half wants more of a player than it says to give.
      player={player as ComponentProps<typeof Film>['player']}
      nativeControls
      contentFit="contain"
      style={[styles.film, style]}
      testID={testID}
    />
  );
};

const styles = StyleSheet.create({ film: { width: '100%', backgroundColor: '#000' } });
