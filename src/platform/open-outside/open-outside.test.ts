import { Linking, Platform } from 'react-native';
import { openAddress } from '.';

test.each([
  ['ios', 'sms:8100&body=VELMORA MK HAN3', 'sms:8100&body=VELMORA%20MK%20HAN3'],
  ['android', 'sms:8100?body=VELMORA MK HAN3', 'sms:8100?body=VELMORA MK HAN3'],
] as const)('%s opens a text message with blanks', async (os, address, given) => {
  jest.replaceProperty(Platform, 'OS', os);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await openAddress(address);
  expect(open).toHaveBeenLastCalledWith(given);
});
