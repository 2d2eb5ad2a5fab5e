import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useAskFirst } from './useAskFirst';

type Screens = { List: undefined; Video: undefined };
const Stack = createNativeStackNavigator<Screens>();
let opener: ReturnType<typeof useAskFirst> | undefined;
const List = () => {
  opener = useAskFirst();
  return null;
};

test('what was tapped before the pupil went elsewhere opens nothing when they are back', async () => {
  const navigation = createNavigationContainerRef<Screens>();
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="List" component={List} />
        <Stack.Screen name="Video">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const opened: string[] = [];
  const tap = async (reply: Promise<string>) =>
    void opener?.askFirst('practice', () => reply, opened.push.bind(opened));
  let answer = (_reply: string) => {};
  const hanging = new Promise<string>(resolve => {
    answer = resolve;
  });

  await act(() => tap(hanging));
  await act(async () => navigation.navigate('Video'));
  await act(async () => navigation.goBack());
  expect(opener?.asked).toBeUndefined();
  await act(async () => answer('late'));
  expect(opened).toEqual([]);
  await act(() => tap(Promise.resolve('new')));
  expect(opened).toEqual(['new']);
});
