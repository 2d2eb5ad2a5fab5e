import { useEffect, useRef, useState } from 'react';
import { ScanResultModal, type ScanResultModalRef } from '@/components/qr-code/ScanResultModal';
import { subscribeToLinks } from '@/platform/links';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { hasGrade } from '../session/hasGrade';
import { createDeepLinks } from './deepLink';

const nothing = () => {};

/** Names the target of a link that opened the app, and leads there if the user agrees. */
export const BranchIoView = () => {
  const store = useAppStore();
  const isSignIn = useAppSelector(state => state.auth.isSignIn);
  const isReady = useAppSelector(hasGrade);
  const modal = useRef<ScanResultModalRef>(null);
  const [links] = useState(() =>
    createDeepLinks(
      () => hasGrade(store.getState()),
      info => modal.current?.show(info),
    ),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: each session is a new subscription.
  useEffect(() => {
    try {
      return subscribeToLinks(links);
    } catch {
      return undefined;
    }
  }, [links, isSignIn]);

  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(links.showHeld, 1_000);
    return () => clearTimeout(timer);
  }, [links, isReady]);

  return <ScanResultModal ref={modal} onReactive={nothing} />;
};
