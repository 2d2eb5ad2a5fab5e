import { configureStore } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { colorModeReducer } from '@/shared/theme/colorMode';

const store = configureStore({ reducer: { colorModeReducer } });

/** For `render(…, { wrapper: WithColors })`: what widgets read of the store. */
export const WithColors = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
