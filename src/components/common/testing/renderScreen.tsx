import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { signInSuccess } from '@/store/auth/slice';
import { provideToken } from '@/store/http/token';
import { rootReducers, rootWatchers } from '@/store/registry';

const Stack = createNativeStackNavigator();

/**
 * Draws a screen over the real store, signed in with `token`. `opened` lists the routes that it
 * wanted to open, with their params, and steps back as "GO_BACK": there are no others here.
 */
export const renderScreen = async (
  // biome-ignore lint/suspicious/noExplicitAny: each screen types its own properties.
  screen: ComponentType<any>,
  { token = '', params }: { token?: string; params?: object } = {},
) => {
  const workers = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers(rootReducers),
    middleware: () => new Tuple(workers),
  });
  for (const watcher of rootWatchers) workers.run(watcher);
  if (token) {
    store.dispatch(
      signInSuccess({ accessToken: token, refreshToken: '', userName: '', password: '' }),
    );
  }
  provideToken(() => store.getState().auth.token);

  const opened: [name: string, params?: object][] = [];
  await render(
    <Provider store={store}>
      <NavigationContainer
        onUnhandledAction={({ type, payload }) => {
          const { name, params } = (payload ?? {}) as { name?: string; params?: object };
          opened.push(name ? [name, params] : [type]);
        }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Screen" component={screen} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { store, opened };
};

export type Replies = Record<string, unknown>;

/**
 * Plays the server: answers by the first key that the address contains. A number is a status, a
 * promise a slow reply, a missing key an outage; others may come as `Response`. Gives what was asked,
 * as "GET api/…".
 */
export const playServer = (replies: Replies): string[] => {
  const asked: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, options) => {
    const address = String(input);
    asked.push(`${options?.method ?? 'GET'} ${address.replace(/^https?:\/\/[^/]+\/\w+\//, '')}`);
    const [key] = Object.entries(replies).find(([part]) => address.includes(part)) ?? [];
    if (key === undefined) throw new Error('Network request failed');
    const reply = await replies[key];
    if (reply instanceof Response) return reply.clone();
    return typeof reply === 'number'
      ? new Response('{}', { status: reply })
      : new Response(JSON.stringify(reply));
  });
  return asked;
};
