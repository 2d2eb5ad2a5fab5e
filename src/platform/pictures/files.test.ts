/** The browser's half, with the package's own. */
import { JSDOM } from 'jsdom';

const { window } = new JSDOM();
class Image {
  onload = () => {};
  set src(_address: string) {
    this.onload();
  }
}

test('a cancelled choice that an old browser doesn’t tell of ends once a later one is answered', async () => {
  const { document, Event, MouseEvent } = window;
  Object.assign(globalThis, { window, document, Event, MouseEvent, Image });
  URL.createObjectURL = () => 'blob:1';
  const { whenChosen } = require('./files.web');
  const { default: picker } = require('expo-image-picker/src/ExponentImagePicker.web');
  const ended: string[] = [];
  const open = (name: string) => {
    void picker.launchImageLibraryAsync({}).then(() => ended.push(name));
    return document.querySelector('body > input:last-child');
  };
  open('cancelled');
  const chooser = open('answered');
  open('still open');
  void whenChosen().then(() => ended.push('chosen'));
  await new Promise(resolve => setTimeout(resolve, 10));
  expect(ended).toEqual([]);
  Object.defineProperty(chooser, 'files', { value: [{ type: 'image/png' }] });
  chooser?.dispatchEvent(new Event('change', { bubbles: true }));
  await new Promise(resolve => setTimeout(resolve, 10));
  // It counts while it is still being read.
  expect(ended).toEqual(['chosen', 'cancelled', 'answered']);
});
