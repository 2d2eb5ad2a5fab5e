// Every facility that needs a camera, a speaker, files or the system's own dialogs, at work.
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Image, Pressable, Text, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { encode } from 'uqr';
import { DatePicker } from '@/platform/date-picker';
import { pickDocuments } from '@/platform/documents';
import { downloadFile } from '@/platform/downloads';
import { type Film, FilmCamera, type FilmCameraHandle } from '@/platform/film-camera';
import { openAddress } from '@/platform/open-outside';
import { type PdfHandle, PdfView } from '@/platform/pdf-view';
import { requestPermissions } from '@/platform/permissions';
import { pickSquare, pictureOf, savePicture } from '@/platform/pictures';
import { QrScanner, type QrScannerHandle, readQrPicture } from '@/platform/qr-scanner';
import { share } from '@/platform/share';
import { type OpenedSound, openSound, type SoundState } from '@/platform/sounds';
import { askForRating } from '@/platform/store-rating';
import { VideoView } from '@/platform/video';

const Button = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={{ padding: 10, borderRadius: 20, backgroundColor: '#2B4182' }}
  >
    <Text style={{ color: '#fff' }}>{name}</Text>
  </Pressable>
);

const Part = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={{ gap: 8, padding: 10, borderBottomWidth: 1, borderColor: '#ccc' }}>
    <Text style={{ fontWeight: '700' }}>{name}</Text>
    {children}
  </View>
);

const Buttons = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 }}>
    {children}
  </View>
);

const Told = ({ id, value }: { id: string; value: unknown }) => (
  <Text testID={id} style={{ maxWidth: '100%', overflow: 'hidden' }}>
    {JSON.stringify(value)}
  </Text>
);

/** Does something at a press, and tells what came of it. */
const Deed = ({ name, run }: { name: string; run: () => Promise<unknown> }) => {
  const [outcome, setOutcome] = useState<unknown>();
  const press = () => {
    setOutcome('…');
    run().then(
      result => setOutcome(result ?? 'done'),
      (error: Error) => setOutcome(`rejected: ${error.message}`),
    );
  };
  return (
    <Buttons>
      <Button name={name} onPress={press} />
      <Told id={name} value={outcome} />
    </Buttons>
  );
};

const Papers = () => {
  const view = useRef<PdfHandle>(null);
  const [state, setState] = useState('loading');
  return (
    <Part name="pdf-view">
      <PdfView
        ref={view}
        testID="pdf"
        address="/files/de-toan-9.pdf"
        fit="width"
        style={{ flex: 0, flexBasis: 'auto', height: 300 }}
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
      />
      <Buttons>
        <Button name="Trang 2" onPress={() => view.current?.showPage(2)} />
        <Told id="pdf state" value={state} />
      </Buttons>
    </Part>
  );
};

const SECONDS = 8;
const RATE = 8_000;

/** A tone that rises, so that one hears where one is. */
const tone = () => {
  const bytes = new Uint8Array(44 + SECONDS * RATE).fill(128);
  const head = new DataView(bytes.buffer);
  const write = (at: number, text: string) => bytes.set(new TextEncoder().encode(text), at);
  write(0, 'RIFF');
  head.setUint32(4, bytes.length - 8, true);
  write(8, 'WAVEfmt ');
  head.setUint32(16, 16, true);
  head.setUint32(20, 0x00010001, true);
  head.setUint32(24, RATE, true);
  head.setUint32(28, RATE, true);
  head.setUint32(32, 0x00080001, true);
  write(36, 'data');
  head.setUint32(40, SECONDS * RATE, true);
  for (let at = 0; at < SECONDS * RATE; at += 1) {
    bytes[44 + at] = 128 + 40 * Math.sin((at / RATE) * (1_500 + (at / RATE) * 300));
  }
  return URL.createObjectURL(new Blob([bytes], { type: 'audio/wav' }));
};

const Sound = ({ name, address }: { name: string; address: () => string }) => {
  const sound = useRef<OpenedSound>(undefined);
  const [state, setState] = useState<SoundState>();
  useEffect(() => {
    sound.current = openSound(address(), setState);
    return () => sound.current?.close();
  }, []);
  const position = state && Math.round(state.position * 10) / 10;
  return (
    <>
      <Buttons>
        <Button name={`Nghe ${name}`} onPress={() => sound.current?.play()} />
        <Button name={`Dừng ${name}`} onPress={() => sound.current?.pause()} />
        <Button name={`Gần cuối ${name}`} onPress={() => sound.current?.seek(SECONDS - 1)} />
      </Buttons>
      <Told id={`sound ${name}`} value={{ ...state, position }} />
    </>
  );
};

const Scanner = () => {
  const scanner = useRef<QrScannerHandle>(null);
  const [read, setRead] = useState<string[]>([]);
  return (
    <Part name="qr-scanner">
      <QrScanner
        ref={scanner}
        onRead={text => setRead(before => [...before, text])}
        style={{ flex: 0, flexBasis: 'auto', height: 220 }}
      >
        <View style={{ margin: 40, flex: 1, borderWidth: 2, borderColor: '#fff' }} />
      </QrScanner>
      <Buttons>
        <Button name="Quét mã" onPress={() => scanner.current?.wake()} />
        <Told id="read codes" value={read} />
      </Buttons>
    </Part>
  );
};

const Films = () => {
  const camera = useRef<FilmCameraHandle>(null);
  const [side, setSide] = useState<'back' | 'front'>('back');
  const [film, setFilm] = useState<Film>();
  const [isFilming, setIsFilming] = useState(false);
  const start = async () => {
    await camera.current?.start();
    setIsFilming(true);
  };
  const stop = async () => {
    setFilm(await camera.current?.stop());
    setIsFilming(false);
  };
  const size = { flex: 0, flexBasis: 'auto', height: 220 } as const;
  return (
    <Part name="film-camera, video">
      {film ? (
        <VideoView address={film.address} style={size} testID="film" />
      ) : (
        <FilmCamera ref={camera} side={side} style={size} />
      )}
      <Buttons>
        <Button name="Quay" onPress={start} />
        <Button name="Ngừng quay" onPress={stop} />
        <Button name="Đổi máy ảnh" onPress={() => setSide(side === 'back' ? 'front' : 'back')} />
        <Told id="film state" value={film?.type ?? isFilming} />
      </Buttons>
    </Part>
  );
};

const SECRET = 'L1.23h7';
const code = encode(SECRET);
const squares = code.data.flatMap((row, y) =>
  row.flatMap((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : [])),
);

const Pictures = () => {
  const drawing = useRef<Svg>(null);
  const [picture, setPicture] = useState<string>();
  const [square, setSquare] = useState<string>();
  const draw = async () => {
    if (!drawing.current) throw new Error('Nothing is drawn yet');
    return pictureOf(drawing.current, 'hs1_De thi hoc ky');
  };
  return (
    <Part name="pictures">
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, backgroundColor: '#eee' }}>
        <Svg ref={drawing} width={140} height={140} viewBox={`0 0 ${code.size} ${code.size}`}>
          <Rect width={code.size} height={code.size} fill="#fff" />
          <Path d={squares.join('')} fill="#2B4182" />
        </Svg>
        {[picture, square].map(
          uri => uri && <Image key={uri} source={{ uri }} style={{ width: 140, height: 140 }} />,
        )}
      </View>
      <Deed
        name="Đọc mã trong hình"
        run={async () => {
          const address = await draw();
          setPicture(address);
          return readQrPicture(address);
        }}
      />
      <Deed name="Lưu hình" run={async () => savePicture(await draw())} />
      <Deed
        name="Chọn ảnh vuông"
        run={async () => {
          const { uri, base64, ...rest } = await pickSquare(100);
          setSquare(`data:${rest.type};base64,${base64}`);
          return rest;
        }}
      />
    </Part>
  );
};

const Days = () => {
  const [day, setDay] = useState('2012-09-05');
  const [isOpen, setIsOpen] = useState(false);
  const choose = (chosen = day) => {
    setDay(chosen);
    setIsOpen(false);
  };
  return (
    <Part name="date-picker">
      <Buttons>
        <Button name="Chọn ngày" onPress={() => setIsOpen(true)} />
        <Told id="day" value={day} />
      </Buttons>
      {isOpen ? (
        <DatePicker
          day={day}
          title="Chọn ngày sinh"
          confirmText="Xác nhận"
          cancelText="Quay lại"
          onConfirm={choose}
          onCancel={choose}
        />
      ) : null}
    </Part>
  );
};

const file = (name: string) => ({ address: `/files/${name}`, name: 'file-Đề cương.pdf' });
const STORE = 'https://store.test/velmora';

const deeds: Record<string, () => Promise<unknown>> = {
  'Chọn tệp': () => pickDocuments(['application/pdf', 'text/plain']),
  'Tải về': () => downloadFile(file('de-toan-9.pdf')),
  'Tải tệp thiếu': () => downloadFile(file('thieu.pdf')),
  'Xin quyền': () => requestPermissions(['camera', 'microphone', 'photos', 'photosAdd']),
  'Chia sẻ': () => share({ title: 'Velmora', text: 'Cùng luyện tập', address: STORE }),
  'Đánh giá': () => askForRating(STORE),
  'Vào lớp Zoom': () => openAddress('zoomus://zoom.test/join?confno=1'),
};

export const deviceSections: Record<string, () => ReactNode> = {
  devices: () => (
    <View style={{ backgroundColor: '#fff' }}>
      <Papers />
      <Part name="sounds">
        <Sound name="A" address={tone} />
        <Sound name="B" address={tone} />
        <Sound name="C" address={() => '/files/thieu.mp3'} />
      </Part>
      <Pictures />
      <Days />
      <Part name="documents, downloads, permissions, share, store-rating, open-outside">
        {Object.entries(deeds).map(([name, run]) => (
          <Deed key={name} name={name} run={run} />
        ))}
      </Part>
    </View>
  ),
  'devices-cameras': () => (
    <View style={{ backgroundColor: '#fff' }}>
      <Scanner />
      <Films />
    </View>
  ),
};
