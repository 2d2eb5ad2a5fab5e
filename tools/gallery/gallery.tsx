import { NavigationContainer } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { images } from '@/shared/images';
import { colorModeReducer, toggleDarkTheme, useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { useFontsReady } from '@/shared/theme/fonts';
import { Avatar } from '@/shared/widgets/Avatar';
import { BackButton } from '@/shared/widgets/BackButton';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { DividerOr } from '@/shared/widgets/DividerOr';
import { FormTextInput } from '@/shared/widgets/FormTextInput';
import { glyphs } from '@/shared/widgets/glyphs';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { HeaderMenu } from '@/shared/widgets/HeaderMenu';
import { HtmlView } from '@/shared/widgets/HtmlView';
import { Icon, type IconName } from '@/shared/widgets/Icon';
import { LinearProgress } from '@/shared/widgets/LinearProgress';
import { Loading } from '@/shared/widgets/Loading';
import { LoadingButton } from '@/shared/widgets/LoadingButton';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { PageHeader } from '@/shared/widgets/PageHeader';
import { QuestionSkeleton } from '@/shared/widgets/QuestionSkeleton';
import { RippleButtonAnim } from '@/shared/widgets/RippleButtonAnim';
import { Row } from '@/shared/widgets/Row';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import { SizeBox } from '@/shared/widgets/SizeBox';
import { SlideDownAnim } from '@/shared/widgets/SlideDownAnim';
import { SlideUpAnim } from '@/shared/widgets/SlideUpAnim';
import { Spacer } from '@/shared/widgets/Spacer';
import { TextLink } from '@/shared/widgets/TextLink';
import { VariantButton } from '@/shared/widgets/VariantButton';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { deviceSections } from './devices.tsx';
import { playerSections, playerStore } from './players.tsx';
import { sharedSections } from './shared.tsx';

const navigation = { goBack: () => {} };
const long = 'Ôn tập chương trình học kỳ II môn Ngữ văn lớp 12';
const drawing =
  '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="160"><rect width="300" height="160" fill="#6AD789"/><circle cx="150" cy="80" r="50" fill="#FFC571"/></svg>';
const picture = `data:image/svg+xml;base64,${btoa(drawing)}`;
const lesson = `<h2>Định luật Ôm</h2>
  <p style="color:#000">Cường độ dòng điện chạy qua <strong>dây dẫn</strong> tỉ lệ thuận với
  <em>hiệu điện thế</em>, xem <a href="https://velmora.test">bài giảng</a>.</p>
  <ul><li>Hiệu điện thế <span style="color:#D9534F">U (V)</span></li><li>Điện trở R (Ω), nếu dòng chữ này dài thì nó xuống dòng thẳng hàng<ol><li>một</li><li>hai</li></ol></li></ul>
  <blockquote>Nước là H<sub>2</sub>O, diện tích là 5 m<sup>2</sup></blockquote>
  <img src='${picture}' alt="Hình"><p style="text-align:center">Hình 1</p>
  <table><tr><th>U</th><th>I</th></tr><tr><td>3</td><td>0,5</td></tr></table>
  <pre>if a:\n    b = 1</pre>`;
const tile = (name: string) => (
  <View style={{ padding: 14, borderRadius: 10, backgroundColor: '#56CCF2' }}>
    <Text>{name}</Text>
  </View>
);
const subjects = ['Tất cả', 'Vật lí', 'Hóa học', 'Sinh học'];

const Box = ({ children, height = 160 }: { children: ReactNode; height?: number }) => {
  const colors = useColors();
  return (
    <View style={{ height, borderWidth: 1, borderColor: '#ccc', overflow: 'hidden' }}>
      <Text style={{ color: colors.text, padding: 10 }}>Nội dung</Text>
      {children}
    </View>
  );
};

const sections: Record<string, () => ReactNode> = {
  headers: () => (
    <>
      <MainHeader title="Tài khoản" back navigation={navigation} />
      <MainHeader title={long} back navigation={navigation} />
      <MainHeader title="Không có nút" />
      <HeaderBack title="Tiến độ học tập" color="#fff" navigation={navigation} />
      <HeaderBack title={long} backgroundColor="transparent" viewDark navigation={navigation} />
      <HeaderBack title="Phòng thí nghiệm" color="#fff" dropfilter dataDropdown={subjects} />
      <HeaderBack title="Trống" color="#fff" dropfilter />
      <HeaderMenu
        title="Biểu đồ học tập"
        isBack
        data={[{ name: 'Toán' }, { title: 'Vật lí' }, { name: 'Ngữ văn' }]}
      />
      <HeaderMenu title={long} isBack data={[]} />
      <PageHeader name="Bài giảng" />
      <PageHeader name={long} rightButton={<Icon name="filter" size={20} />} />
    </>
  ),
  buttons: () => (
    <>
      <View style={{ flexDirection: 'row', gap: 10, backgroundColor: '#9ab', padding: 10 }}>
        <BackButton />
        <BackButton viewDark />
      </View>
      <ButtonSquare title="Làm lại" />
      <ButtonSquare title="Nộp bài" isLoading />
      <ButtonSquare title="Đi tới" containerStyle={{ backgroundColor: COLORS.DARK_BLUE }} />
      {(['primary', 'success-lg', 'info', 'warning', 'danger-lg', 'default'] as const).map(btn => (
        <VariantButton key={btn} btn={btn} title={btn} width="84%" center vertical={5} />
      ))}
      <VariantButton title="Đổi mật khẩu" circle style={{ backgroundColor: '#2B4182' }} />
      <LoadingButton title="Đăng nhập" width="84%" />
      <LoadingButton title="Đăng nhập" width="84%" loading />
      <RippleButtonAnim containerStyle={{ backgroundColor: '#56CCF2', padding: 20 }}>
        <Text>Bắt đầu</Text>
      </RippleButtonAnim>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 10 }}>
        {Object.keys(glyphs).map(name => (
          <Icon key={name} name={name as IconName} size={24} color="#56CCF2" />
        ))}
      </View>
    </>
  ),
  loading: () => (
    <>
      <Box>
        <LoadingOverlay isLoading />
      </Box>
      <Box height={200}>
        <LoadingOverlay isLoading theme bgColor="transparent" />
      </Box>
      <Box>
        <LoadingOverlay />
      </Box>
      <Box>
        <Loading loading />
      </Box>
    </>
  ),
  placeholders: () => (
    <>
      <Box height={760}>
        <QuestionSkeleton visible={false} />
      </Box>
      <ShimmerBar autoRun />
      <ShimmerBar autoRun reverse width={300} height={40} style={{ borderRadius: 20 }} />
      {[0, 30, 100].map(progress => (
        <LinearProgress key={progress} progress={progress} />
      ))}
      <LinearProgress progress={60} widthProps="100%" height={12} color="#FFC022" />
    </>
  ),
  small: () => (
    <>
      <Row style={{ gap: 10, padding: 10, backgroundColor: '#2B4182' }}>
        <Avatar text="Nguyễn Văn Ánh" />
        <Avatar text="Ếch" size={40} />
        <Avatar avatar={picture} text="B" />
        <Avatar avatar="data:image/png;base64,AAAA" text="Bình" />
        <Avatar />
      </Row>
      <View style={{ padding: 10, gap: 10, backgroundColor: '#2B4182' }}>
        <DividerOr />
        <Row>
          <Text style={{ color: '#fff' }}>Bạn đã</Text>
          <TextLink title="Quên mật khẩu?" />
          <Spacer />
          <SizeBox width={10} height={10} />
        </Row>
      </View>
      <Row style={{ gap: 20, padding: 20 }}>
        <ZoomAnim delay={120}>{tile('Zoom')}</ZoomAnim>
        <SlideUpAnim>{tile('Up')}</SlideUpAnim>
        <SlideDownAnim>{tile('Down')}</SlideDownAnim>
        <BounceInView>{tile('Bounce')}</BounceInView>
      </Row>
    </>
  ),
  html: () => (
    <View style={{ padding: 15 }}>
      <HtmlView html={lesson} contentWidth={350} />
      <HtmlView
        html="<p>Chữ trắng <i>nghiêng</i></p>"
        tagsStyles={{ p: { color: '#fff' } }}
        containerStyle={{ backgroundColor: '#2B4182', padding: 10 }}
      />
    </View>
  ),
  form: () => (
    <>
      <FormTextInput label="Tài khoản" placeholder="Nhập tài khoản" />
      <FormTextInput
        label="Mật khẩu"
        value="matkhau"
        secureTextEntry
        isShowPassword
        suffixIcon={images.icon_lock_changepass}
        error="Mật khẩu phải có ít nhất 6 ký tự"
      />
      <FormTextInput label="Số điện thoại" formStyle="bottom" value="0912 345 678" />
      <View style={{ backgroundColor: '#2B4182', padding: 10 }}>
        <FormTextInput label="Tài khoản" placeholder="Nhập tài khoản" changed />
        <FormTextInput label="Tài khoản" value="hocsinh01" changed />
      </View>
    </>
  ),
  ...sharedSections,
  ...playerSections,
  ...deviceSections,
};

const Gallery = () => {
  const [section, setSection] = useState('');
  const colors = useColors();
  const ready = useFontsReady();
  Object.assign(window, { show: setSection, sections: Object.keys(sections) });
  return (
    <View style={{ minHeight: window.innerHeight, gap: 10, backgroundColor: colors.background }}>
      {ready && (
        <View key={section} style={{ gap: 10 }}>
          {sections[section]?.()}
        </View>
      )}
    </View>
  );
};

const store = configureStore({ reducer: { colorModeReducer, ...playerStore } });
if (location.search === '?dark') store.dispatch(toggleDarkTheme());

registerRootComponent(() => (
  <Provider store={store}>
    <SafeAreaProvider>
      <NavigationContainer>
        <Gallery />
      </NavigationContainer>
    </SafeAreaProvider>
  </Provider>
));
