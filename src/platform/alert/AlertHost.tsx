import { useSyncExternalStore } from 'react';
import { AlertDialog } from './AlertDialog';
import { closeAlert, raisedAlerts } from './raised-alerts';

/** One modal for each alert: the browser stacks them in the order in which they were raised. */
export const AlertHost = () => {
  const alerts = useSyncExternalStore(raisedAlerts.watch, raisedAlerts.get, raisedAlerts.get);
  return (
    <>
      {alerts.map(alert => (
        <AlertDialog key={alert.id} alert={alert} onClose={then => closeAlert(alert.id, then)} />
      ))}
    </>
  );
};
