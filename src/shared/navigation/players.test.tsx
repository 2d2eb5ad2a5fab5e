import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { navigate, navigationRef } from './navigationRef';
import { afterPlayer, askingScreen } from './players';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

beforeEach(async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['MainStudent', 'Account', 'TestCorePlaying'].map(name => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
const open = (name: 'Account' | 'TestCorePlaying') =>
  act(() => navigate(name as 'TestCorePlaying', {} as never));
const goBack = () => act(() => navigationRef.goBack());

test('what nobody in a test asked for waits until it is left, and comes once', async () => {
  const told: string[] = [];
  const { tell, isOpen } = askingScreen();
  await open('TestCorePlaying');
  const ofTest = askingScreen();
  expect(isOpen()).toBe(false);
  tell(() => told.push('late'));
  afterPlayer(() => told.push('update'));
  ofTest.tell(() => told.push('own'));
  expect(told).toEqual(['own']);
  await goBack();
  await open('Account');
  expect(told).toEqual(['own', 'late', 'update']);
  tell(() => told.push('elsewhere'));
  expect(told).toHaveLength(4);
});
