import { StyleSheet } from 'react-native';
import { platformName } from '@/platform/device-info';
import { WINDOW } from '@/shared/constants/const';
import { COLORS } from './colors';
import { fonts } from './fonts';
import { isIphone14, isIphoneXAbove, Platform, RFFonsize, RFSquare, scaleSizeUi } from './sizing';

export { fonts, Platform, scaleSizeUi };

const isIos = platformName === 'ios';

export const uiSizes = {
  /** Milliseconds. */
  rippleDurationDefault: 600,
  rippleOpacityDefault: 0.8,
  /** Side of subject and feature icons, before `RFSquare`. */
  sizeIconFeature: 60,
} as const;

export const shadowStyle = StyleSheet.create({
  shadowBtn: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 1.41,
    elevation: 2,
  },
});

export const commonStyles = {
  ...StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    textTitle: {
      color: COLORS.BLACK,
      fontFamily: fonts.nunito,
      fontSize: Platform.SizeScale(15),
      fontWeight: '700',
    },
  }),
  /** Extra touch area of a touchable, not a style. */
  hitSlop: { top: 10, bottom: 10, left: 10, right: 10 },
};

const hasNotch = isIphoneXAbove() || isIphone14();

/** Public: few of them are used here. */
export const mainStyle = StyleSheet.create({
  headerContainer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingTop: isIos ? RFSquare(10) : 15,
    paddingBottom: 15,
  },
  iconContainer: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 10,
  },
  headerTitle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  headerTextTitle: {
    alignSelf: 'center',
    fontSize: RFFonsize(18),
    lineHeight: RFFonsize(20),
    color: '#fff',
    fontFamily: 'Nunito-Bold',
    textAlign: 'center',
  },
  headerRight: { flexDirection: 'row', alignItems: 'center' },
  headerIcon: {},
  // Slides under the bar above it.
  image_headerMockExam: { width: '100%', height: 0.28 * WINDOW.height, marginTop: -80 },
  headerTextValidate: {
    color: '#d9534f',
    alignSelf: 'center',
    marginTop: 10,
    fontFamily: 'Nunito-Regular',
    fontSize: RFFonsize(15),
  },
  wrapHeader: { paddingTop: isIos ? (hasNotch ? 30 : 25) : 0 },
  bodyHeader: { flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  textHeader: {
    flex: 1,
    fontFamily: 'Nunito-Bold',
    color: '#5bc0de',
    fontSize: RFFonsize(16),
  },
  textHeaderModal: { color: '#333', fontFamily: 'Nunito-Bold', textTransform: 'uppercase' },
  iconHeader: { marginHorizontal: 20 },
  iconClose: { marginHorizontal: 10 },
  container: { flex: 1 },
  wrapper: { flex: 1 },
  bodyContent: { flex: 1 },
  containerMateIndex: { flex: 1, backgroundColor: '#fff' },
  contents: { flex: 1, backgroundColor: '#fff', height: WINDOW.height },
});

const button = (backgroundColor: string, borderColor: string, padding: number) => ({
  alignItems: 'center' as const,
  justifyContent: 'center' as const,
  borderWidth: 1,
  borderRadius: 3,
  padding,
  backgroundColor,
  borderColor,
});
const normal = (background: string, border: string) => button(background, border, 5);
const large = (background: string, border: string) => button(background, border, 10);

export const themeStyle = StyleSheet.create({
  btnDefault: normal('#fff', '#cdcdcd'),
  btnPrimary: normal('#337ab7', '#2e6da4'),
  btnPrimary_lg: large('#337ab7', '#2e6da4'),
  btnSuccess: normal('#5cb85c', '#4cae4c'),
  btnSuccess_lg: large('#5cb85c', '#4cae4c'),
  btnInfo: normal('#5bc0de', '#46b8da'),
  btnInfo_lg: large('#5bc0de', '#46b8da'),
  btnWarning: normal('#f0ad4e', '#eea236'),
  btnWarning_lg: large('#f0ad4e', '#eea236'),
  btnDanger: normal('#d9534f', '#d43f3a'),
  btnDanger_lg: large('#d9534f', '#d43f3a'),
  btnRgb: normal('rgba(255,255,255,0.15)', 'transparent'),
  btnRgb_lg: large('rgba(255,255,255,0.15)', 'transparent'),
  textButton: { color: '#fff', fontFamily: 'Nunito-Regular', fontSize: RFFonsize(16) },
  textButtonDefault: { color: '#383838', fontFamily: 'Nunito-Regular', fontSize: RFFonsize(14) },
  textTitleCate: { color: '#383838', fontFamily: 'Nunito-Bold', fontSize: RFFonsize(14) },
});
