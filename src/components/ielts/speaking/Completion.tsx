/*
 * Draws a green disc with a tick that grows while twelve sparks fly out from behind it. Two
 * entrance values drive it: one scales the disc, the other moves every spark along its own
 * direction.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { appColors, COLORS } from '@/shared/theme/colors';
import { useEntrance } from '@/shared/widgets/entrance';
import { Icon } from '@/shared/widgets/Icon';

const SPARKS = [appColors.bgMath, appColors.bgBio, appColors.bgPhy, '#ffc107'];
const COUNT = 12;

/** The answer is in: a tick that sends sparks out, once. */
export const Completion = () => {
  // Easing.back overshoots, so the disc grows a little past its full size before it settles at 1.
  const growth = useEntrance({ from: 0, to: 1, duration: 500, easing: Easing.out(Easing.back(2)) });
  // Starts 200 ms after the disc, which is drawn over the sparks and hides them until they pass
  // its edge.
  const flight = useEntrance({
    from: 0,
    to: 1,
    duration: 900,
    delay: 200,
    easing: Easing.out(Easing.quad),
  });
  return (
    <View accessible role="img" aria-label="Completed" style={styles.stage}>
      {Array.from({ length: COUNT }, (_, place) => {
        // The sparks stand 30 degrees apart. Place 3 gives a quarter turn, and with its reach of
        // 90 it flies straight down, as y grows downwards.
        const angle = (place / COUNT) * 2 * Math.PI;
        // Odd places fly further than even ones, which makes two rings. The larger reach plus the
        // spark's radius is 94, inside the 100 from the middle of the stage to its edge.
        const reach = place % 2 ? 90 : 74;
        const away = (way: number) =>
          flight.interpolate({ inputRange: [0, 1], outputRange: [0, way * reach] });
        // The colours repeat after four sparks, so each is used three times.
        const color = SPARKS[place % SPARKS.length];
        return (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: a spark is its place.
            key={place}
            style={[
              styles.spark,
              {
                backgroundColor: color,
                transform: [
                  { translateX: away(Math.cos(angle)) },
                  { translateY: away(Math.sin(angle)) },
                ],
              },
            ]}
          />
        );
      })}
      <Animated.View style={[styles.disc, { transform: [{ scale: growth }] }]}>
        <Icon name="check" size={64} color={COLORS.WHITE} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  stage: { width: 200, height: 200, alignItems: 'center', justifyContent: 'center' },
  spark: { position: 'absolute', width: 8, height: 8, borderRadius: 4 },
  disc: {
    width: 110,
    height: 110,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 55,
    backgroundColor: '#28a745',
  },
});
