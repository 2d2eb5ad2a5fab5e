import type { UnknownAction } from '@reduxjs/toolkit';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { useKeyboard } from '@/shared/hooks/useKeyboard';
import { postMessageToWebView } from '@/shared/messages/codec';
import { useAppDispatch } from '@/store/hooks';
import type { RequestAction } from '@/store/request/types';
import type { QuestionPageCommands } from '../../question-page';
import type { QuestionPageHandle } from './QuestionWebView';

/** Tells the page on screen something. */
export const postTo =
  (page: RefObject<QuestionPageHandle | null>) =>
  <Key extends keyof QuestionPageCommands>(key: Key, value: QuestionPageCommands[Key]): void =>
    postMessageToWebView(page, key, value);

/**
 * Android closes the keyboard without leaving the text box: the page must report what was typed, or
 * the button would still say "skip".
 */
export const useKeyboardShown = (page: RefObject<QuestionPageHandle | null>): boolean =>
  useKeyboard(() => void page.current?.flush());

/**
 * `dispatchSync` for screens: a reply that comes after the screen was left never settles, so that
 * nothing of an old player happens in the next one. Of two that ask for the same both hear the newer
 * reply: marks that are looked up again must not keep a player from opening. One that something else
 * has replaced never settles, so no busy flag may wait for it.
 */
export const useAsk = () => {
  const dispatch = useAppDispatch();
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(
    <Args extends object, Reply>(action: RequestAction<Args, Reply>, payload: NoInfer<Args>) =>
      new Promise<Reply>((resolve, reject) => {
        const request = action({
          ...payload,
          resolve: (reply: Reply) => isOpen.current && resolve(reply),
          reject: (reason: unknown) => isOpen.current && reject(reason),
        });
        dispatch({ ...request, meta: { joins: true } });
      }),
    [dispatch],
  );
};

const owners = new Map<string, object>();

/**
 * Empties a player's slice when its screen closes. "Làm lại" may open the next player before the
 * old one is gone: then the new one empties the slice, and the old one leaves it alone.
 */
export const useOwnSlice = (name: string, reset: () => UnknownAction): void => {
  const dispatch = useAppDispatch();
  const [action] = useState(() => reset);
  useEffect(() => {
    const self = {};
    if (owners.has(name)) dispatch(action());
    owners.set(name, self);
    return () => {
      if (owners.get(name) !== self) return;
      owners.delete(name);
      dispatch(action());
    };
  }, [dispatch, name, action]);
};
