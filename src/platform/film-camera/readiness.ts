/** A promise that others settle: the camera says when it runs, or why it doesn't. */
export const readiness = <Value = void>() => {
  let settle: { resolve(value: Value): void; reject(reason: Error): void } | undefined;
  const promise = new Promise<Value>((resolve, reject) => {
    settle = { resolve, reject };
  });
  // Nobody may ever wait for it.
  promise.catch(() => undefined);
  return {
    promise,
    resolve: (value: Value) => settle?.resolve(value),
    reject: (reason: Error) => settle?.reject(reason),
  };
};
