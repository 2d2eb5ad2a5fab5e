import { useEffect, useState } from 'react';
import { type CheckResult, speedCheck, versionCheck } from '@/components/common/conditions/checks';
import { checkPermission } from '@/platform/permissions';
import { checkForUpdate } from '@/platform/updates';
import { type CodeOf, STATUS } from '@/shared/constants/enums';
import { useLatest } from '@/shared/hooks/useLatest';
import { useSteady } from '@/shared/hooks/useSteady';
import { delay } from '@/shared/time';
import { fetchUpdate } from '@/shared/updates';

const { upToDate, instaled, downloadPackage, unknownError } = STATUS;

/** Checks the phone once, all things at a time. */
export const useConditions = () => {
  const begin = useLatest();
  const [speed, setSpeed] = useState<CheckResult>();
  const [version, setVersion] = useState<CheckResult>();
  const [isTracking, setTracking] = useState(false);
  const [update, setUpdate] = useState<{ status?: CodeOf<typeof STATUS>; fraction: number }>({
    fraction: 0,
  });

  const updateApp = useSteady(async () => {
    const isWanted = begin();
    const tell = (status: CodeOf<typeof STATUS>, fraction = 0) => {
      if (isWanted()) setUpdate({ status, fraction });
    };
    // Where updates are off, or nobody answers, the app is as new as it can be.
    const newer = await checkForUpdate().catch(() => null);
    if (!newer) return tell(upToDate);
    tell(downloadPackage);
    await fetchUpdate(fraction => tell(downloadPackage, fraction)).then(
      () => tell(instaled),
      () => tell(unknownError),
    );
  });

  useEffect(() => {
    let isOpen = true;
    const take =
      <Result>(set: (result: Result) => void) =>
      (result: Result) => {
        if (isOpen) set(result);
      };
    void speedCheck.run().then(take(setSpeed));
    void versionCheck
      .run()
      .then(async result => {
        await delay(1_000);
        return result;
      })
      .then(take(setVersion));
    void checkPermission('tracking').then(
      take(status => setTracking(status === 'granted' || status === 'unavailable')),
      () => {},
    );
    updateApp();
    return () => {
      isOpen = false;
    };
  }, [updateApp]);

  const isCurrent = update.status === upToDate || update.status === instaled;
  return {
    speed,
    version,
    update,
    updateApp,
    // The question of tracking has no row of its own, and counts all the same.
    isReady: Boolean(isTracking && speed?.isPassed && version?.isPassed && isCurrent),
  };
};
