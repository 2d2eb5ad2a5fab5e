import { useState } from 'react';
import { alertNetwork } from '../alerts';
import { useScreenNavigation } from '../navigation/screen';
import { useLatest } from './useLatest';

/**
 * A list may be old: what it offers to start, to go on with or to redo can have been handed in since. So
 * a tap asks the server how the work stands, and goes by the answer:
 *
 *     const { askFirst, asked } = useAskFirst();
 *     askFirst(testId, () => getInfo(testId), info => open(testId, info.status));
 *
 * `asked` names what is being asked about. The newest tap counts, and only while its screen is in sight.
 * Without an answer nothing begins, and `fail` tells the pupil.
 */
export const useAskFirst = () => {
  const navigation = useScreenNavigation();
  const begin = useLatest();
  const [asked, setAsked] = useState<string>();

  const askFirst = async <Reply>(
    id: string,
    ask: () => Promise<Reply>,
    go: (reply: Reply) => unknown,
    fail: (reason: unknown) => unknown = () => alertNetwork(),
  ): Promise<void> => {
    const isNewest = begin();
    setAsked(id);
    const next = await ask().then(
      reply => () => go(reply),
      reason => () => fail(reason),
    );
    if (!isNewest()) return;
    setAsked(undefined);
    if (navigation.isFocused()) await next();
  };
  return { askFirst, asked };
};
